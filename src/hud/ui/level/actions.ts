export const BUTTON_SIZE = { width: 180, height: 180 } as const;
const MIDDLE = { centerX: 0, centerY: 0 } as const;

const attackButton = <const Button extends string, const Glow extends string, const Icon extends string>(
  names: readonly [Button, Glow, Icon],
  place: {
    readonly scaleX: number;
    readonly scaleY: number;
    readonly left?: number;
    readonly right?: number;
    readonly bottom: number;
  },
) =>
  ({
    type: 'Image',
    props: { var: names[0], skin: 'subpkg/GameUI/hud_attack.png', ...BUTTON_SIZE, ...place },
    child: [
      {
        type: 'Image',
        props: { var: names[1], skin: 'subpkg/GameUI/hud_attack_glow.png', ...BUTTON_SIZE, visible: false },
      },
      { type: 'Image', props: { var: names[2], skin: 'subpkg/GameUI/battle_bt_hooklock.png', ...MIDDLE } },
    ],
  }) as const;

/** Where the right thumb rests: it reaches all of them without letting go of the phone. */
const RIGHT_HAND = { scaleX: 0.8, scaleY: 0.8, right: 132, bottom: 108 } as const;

/** The left thumb's stick. */
export const stick = [
  {
    type: 'Image',
    props: { var: 'joyArea', left: 0, top: 210, bottom: 0, width: 360 },
    child: [
      {
        type: 'Image',
        props: {
          var: 'imgJoystickBackground',
          skin: 'subpkg/GameUI/battle_control1.png',
          left: 44,
          bottom: 36,
          scaleX: 1.2,
          scaleY: 1.2,
          alpha: 0.8,
        },
        child: [
          {
            type: 'Image',
            props: { var: 'imgJoystickBar', skin: 'subpkg/GameUI/battle_control2.png', ...MIDDLE },
          },
        ],
      },
    ],
  },
] as const;

export const rightHand = [
  attackButton(['attack2Btn', 'attack2Img', 'attack2Icon'], RIGHT_HAND),
  {
    type: 'Button',
    props: { var: 'jumpBtn', skin: 'subpkg/GameUI/hud_jump.png', right: 16, bottom: 14, width: 122, height: 122 },
  },
  {
    type: 'Button',
    props: {
      var: 'stateBtn',
      skin: 'subpkg/GameUI/battle_bt_com.png',
      right: 22,
      bottom: 148,
      scaleX: 0.65,
      scaleY: 0.65,
    },
    child: [{ type: 'Image', props: { var: 'stateImg', skin: 'subpkg/GameUI/battle_bt_sneak1.png', ...MIDDLE } }],
  },
] as const;

export const useButton = [
  {
    type: 'Button',
    props: { var: 'useBtn', skin: 'subpkg/GameUI/hud_attack.png', ...BUTTON_SIZE, ...RIGHT_HAND },
    child: [{ type: 'Image', props: { var: 'useImg', skin: 'subpkg/GameUI/battle_bt_finger.png', ...MIDDLE } }],
  },
] as const;

export const leftHand = [
  attackButton(['attack1Btn', 'attack1Img', 'attack1Icon'], { scaleX: 0.6, scaleY: 0.6, left: 40, bottom: 272 }),
] as const;

export const jetHint = [
  {
    type: 'Box',
    props: { var: 'jetGuide', width: 240, height: 142, right: 300, bottom: 176, mouseEnabled: false, visible: false },
    child: [
      {
        type: 'Image',
        props: { skin: 'subpkg/GameUI/hud_panel.png', sizeGrid: '28,28,28,28', width: 190, height: 70, y: 36 },
      },
      { type: 'Label', props: { text: '长按', fontSize: 22, bold: true, color: '#ff7000', x: 24, y: 58 } },
      { type: 'Label', props: { text: '进行抓取', fontSize: 20, bold: true, color: '#ffffff', x: 76, y: 60 } },
      {
        type: 'Image',
        props: { skin: 'subpkg/GameUI/hud_arrow.png', x: 214, y: 71, anchorX: 0.5, anchorY: 0.5 },
      },
    ],
  },
] as const;
