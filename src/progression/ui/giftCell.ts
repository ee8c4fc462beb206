/** A list's cell for something that is given or sold, and how much of it. */
export const giftCell = <const Name extends string>(size: number, count: Name) =>
  ({
    type: 'Box',
    props: { name: 'render', width: size, height: size },
    child: [
      {
        type: 'Image',
        props: {
          name: 'itemBg',
          skin: 'subpkg/GameUI/backpack_ui_11.png',
          sizeGrid: '34,34,34,34',
          width: size,
          height: size,
        },
      },
      {
        type: 'Image',
        props: {
          name: 'qualityImg',
          skin: 'subpkg/GameUI/kuang1.png',
          sizeGrid: '24,24,24,24',
          width: size,
          height: size,
          visible: false,
        },
      },
      {
        type: 'Image',
        props: { name: 'itemIcon', width: size * 0.8, height: size * 0.8, centerX: 0, centerY: 0 },
      },
      {
        type: 'Label',
        props: {
          name: count,
          fontSize: 20,
          bold: true,
          color: '#ffffff',
          stroke: 4,
          strokeColor: '#10183a',
          right: 7,
          bottom: 3,
        },
      },
    ],
  }) as const;
