import { emoji, glyph, type IconLook, model } from '../kit/icons';
import { letters } from '../kit/lettering';
import { at, circle, line, path, rect, star } from '../kit/shapes';
import {
  armour,
  cloth,
  core,
  crystal,
  glow,
  greaves,
  heap,
  helmet,
  ingot,
  leaf,
  lightCube,
  ore,
  planks,
  plate,
  seeds,
  slab,
  type Tones,
  tin,
  truss,
  tube,
} from './stuff';

const COPPER: Tones = ['#ffc79a', '#e8824a', '#a34a22'];
const FINE_COPPER: Tones = ['#ffe0b0', '#ffa050', '#c05a20'];
const JADE: Tones = ['#b8ffd0', '#3fcf8a', '#1a7a58'];
const SILVER: Tones = ['#ffffff', '#c3d0e4', '#7c8ca8'];
const STEEL: Tones = ['#d8e0ec', '#94a2b8', '#56647c'];
const ROSE: Tones = ['#ffe2da', '#ffac9a', '#c86a62'];
const BLUE: Tones = ['#d8f6ff', '#4fb8ff', '#2060d0'];
const CYAN: Tones = ['#e2ffff', '#4fe6f0', '#128fb8'];
const ICE: Tones = ['#ffffff', '#b0eaff', '#5fa8e0'];
const VIOLET: Tones = ['#f0d8ff', '#b060ff', '#5a20b8'];
const RED: Tones = ['#ffc8b8', '#ff4f4a', '#a0182c'];
const LIME: Tones = ['#fbffd0', '#c8f04a', '#6fa020'];
const GOLD: Tones = ['#fff6c0', '#ffc83c', '#c87a10'];
const SALT: Tones = ['#fffef4', '#f0e6c8', '#b8a880'];
const STONE: Tones = ['#d9cfc6', '#a8998e', '#6d5f5a'];
const WOOD: Tones = ['#f4cd96', '#d09a5c', '#8a5a30'];
const RIFT: Tones = ['#c8b0ff', '#6a48d0', '#2c1a70'];
const DARK: Tones = ['#7a8098', '#464c64', '#22263a'];

const world = (name: string) => model(`planet_${name}`, 64, 64, 156);
const one = (name: string, look: IconLook = {}, size = 112) => emoji(name, 64, 64, size, look);
const with2 = (art: string, name: string, size = 46, x = 98, y = 96, look: IconLook = {}) =>
  art + emoji(name, x, y, size, look);
const boots = (filter: string, kind = 'hiking-boot') => one(kind, { filter });

const diary: Tones = ['#fffaf0', '#ffe6c4', '#d08a5a'];
const dusk: Tones = ['#f0e8ff', '#cdb8f8', '#6a48b8'];
const log: Tones = ['#eef6f0', '#c4dccc', '#4a7a62'];
const chart: Tones = ['#f8f0d8', '#e6cf98', '#9a6a2c'];
const pages = (first: number, last: number, mark: string, paper: Tones) =>
  Object.fromEntries(
    Array.from({ length: last - first + 1 }, (_, index) => [first + index, leaf(index + 1, mark, paper)]),
  );

/** Icons of what is no model, by their numbers. */
export const items: Record<string, string> = {
  // Raw materials
  1003: crystal(BLUE),
  1178: crystal(VIOLET),
  2001:
    one('rock', { filter: 'tint(#cbb9ae)' }, 92) +
    emoji('rock', 98, 98, 46, { filter: 'tint(#e2d2c6)' }) +
    emoji('sparkles', 38, 36, 34),
  2003: heap(['#e6e2ee', '#b8b0c8', '#7d7594']),
  2004: one('wood'),
  2005:
    emoji('rock', 44, 50, 58, { filter: 'tint(#f0c8a0)' }) +
    emoji('rock', 88, 58, 50, { filter: 'tint(#d8a880)' }) +
    emoji('rock', 62, 94, 56, { filter: 'tint(#e6b890)' }),
  2006: ore(COPPER),
  2007: with2(one('beans', { filter: 'hue(110)' }), 'bubbles', 44, 94, 38),
  2008: emoji('nut-and-bolt', 50, 56, 82) + emoji('gear', 92, 92, 56, { filter: 'fade(.2)' }),
  2009: one('mushroom'),
  2011: one('rock', { filter: 'tint(#d8c8ff)' }) + emoji('feather', 76, 50, 76),
  2012: crystal(ICE),
  2013: tin('#c8d2e0'),
  2014: ore(JADE),
  2015: ore(SILVER, '#8a90a8'),
  2016: ore(ROSE),
  2017: heap(['#c8a0e8', '#7a4aa8', '#3c2060']),
  2018: crystal(LIME),
  2019: ore(['#f4f8ff', '#a8c4e8', '#6080b0'], '#c8ccd8'),
  21: glow('#ff5a5a') + one('gem-stone', { filter: 'hue(165)' }, 100),
  2021: one('wood', { filter: 'hue(-28)' }) + circle(50, 82, 5, 'fill="#e8203a"') + circle(78, 70, 4, 'fill="#e8203a"'),
  2022: one('yarn', { filter: 'fade(.1)' }),
  2023: glow('#4fe6f0') + one('yarn', { filter: 'tint(#7af0ff)' }, 100),
  2024: with2(one('rock', { filter: 'tint(#ff7a5a)' }), 'fire', 60, 74, 62),
  2025: crystal(SALT, false),
  2026: one('oil-drum', { filter: 'tint(#8088a0)' }) + emoji('droplet', 92, 92, 46, { filter: 'tint(#3a3a4a)' }),
  2027: with2(one('brown-mushroom', { filter: 'hue(240)' }), 'sparkles', 48, 92, 40),
  2028: heap(['#fff0c0', '#f0cc80', '#b88a48']),
  2029: seeds('roasted-sweet-potato', '#d86a3a'),
  2030: seeds('cucumber', '#4fa83a'),
  2031: seeds('broccoli', '#b8c078', { filter: 'fade(.25)' }),
  2032: seeds('peanuts', '#c89048'),
  2033: seeds('ear-of-corn', '#f0b82a'),
  82: lightCube(CYAN),
  2098: `<g transform="translate(19 26) scale(.7)">${crystal(BLUE)}</g>`,
  2099: `<g transform="translate(-8 8) scale(.72)">${crystal(BLUE)}</g><g transform="translate(44 8) scale(.72)">${crystal(BLUE)}</g><g transform="translate(16 26) scale(.8)">${crystal(BLUE)}</g>`,

  // Worked materials
  2101: planks(WOOD),
  2102: planks(WOOD, '#8a98b0'),
  2103: planks(['#ffe0b8', '#c07a50', '#70402c'], '#4fb8ff'),
  2104: planks(['#e8eef8', '#9aa8c0', '#566480'], '#ff9b1e'),
  2105: slab(STONE, 0.7),
  2106: slab(['#ffc8a0', '#e08050', '#a04c2c'], 0.55, rect(-22, -22, 44, 44, 4, 'fill="#a04c2c" fill-opacity=".35"')),
  2107: slab(['#ffe0a0', '#ff8a4a', '#b83a20'], 0.55, rect(-22, -22, 44, 44, 4, 'fill="#fff0a0" fill-opacity=".7"')),
  2108: slab(['#d8e8ff', '#7a98e0', '#3a4fa0'], 0.55, rect(-22, -22, 44, 44, 4, 'fill="#c8f8ff" fill-opacity=".85"')),
  2109: ingot(COPPER),
  2110: ingot(FINE_COPPER, 3),
  2111: ingot(['#fff0d0', '#e8b070', '#8a6a50']) + emoji('sparkles', 98, 34, 40),
  2112: ingot(['#ffd0c0', '#f07060', '#902840']) + emoji('gem-stone', 66, 52, 38, { filter: 'hue(165)' }),
  2113: emoji('rock', 50, 58, 80, { filter: 'tint(#4a4852)' }) + emoji('rock', 88, 88, 64, { filter: 'tint(#5c5862)' }),
  2114: slab(['#dfe6ee', '#a2afc0', '#66738a'], 0.32) + emoji('sparkles', 88, 42, 42),
  2115: slab(STONE, 0.45, rect(-20, -26, 40, 52, 8, 'fill="#5a4c48"') + rect(-15, -19, 34, 44, 6, 'fill="#7d6d66"')),
  2116: one('gear', { filter: 'tint(#ffb07a)' }),
  2117: tin(
    '#ff9f94',
    path('M38 62V100M50 66V104M64 67V106M78 66V104M90 62V100', 'stroke="#8a3a3c" stroke-opacity=".5" stroke-width="4"'),
  ),
  2118: cloth(['#fff2d8', '#e6c898', '#a8804e']),
  2129: ingot(STEEL),
  2131: plate(STEEL),
  2139: plate(['#d0e6ff', '#5a8ad8', '#2c468a']),
  2144: plate(['#ffd0a8', '#f06a40', '#94282a']),
  2142: cloth(['#d8e8ff', '#6a94e0', '#34509a']),
  2143: glow('#4fe6f0', 62) + cloth(CYAN),
  2145: ingot(['#ffe0f0', '#e080c0', '#5070d0']) + emoji('thermometer', 94, 40, 50),
  2163: truss(WOOD),
  2164: truss(['#e8f2ff', '#7aa0d8', '#3a5490']),

  // Powders, liquids and fuel
  2132: tube('hue(40)', emoji('fire', 92, 92, 50)),
  2134: one('petri-dish'),
  2140: one('oil-drum', { filter: 'tint(#ff8a6a)' }) + emoji('fire', 64, 70, 44),
  2141: glow('#b060ff', 62) + one('oil-drum', { filter: 'tint(#c090ff)' }, 104) + emoji('high-voltage', 64, 70, 48),
  2147: tube('hue(120)', emoji('snowflake', 92, 90, 50)),
  2148: tube('hue(180)', emoji('high-voltage', 92, 90, 50)),
  2149: one('alembic'),
  2150: heap(['#d8c0b0', '#9a7a6c', '#584440']),
  2161: glyph('dynamite', 64, 64, 112, 'v(#ff8a74,#e0302a@.5,#901820)'),
  2162: with2(emoji('rock', 64, 72, 96, { filter: 'tint(#6a3038)' }), 'fire', 64, 64, 52),
  2166: heap(DARK),

  // Parts
  2126: core(ICE, emoji('dashing-away', 98, 30, 38)),
  2127:
    one('rocket', { turn: -45 }, 80) +
    emoji('fire', 44, 110, 30, { turn: 180 }) +
    emoji('fire', 84, 110, 30, { turn: 180 }),
  2128: glow('#4fb8ff', 64) + one('cyclone', {}, 108) + circle(64, 64, 14, 'fill="r(#ffffff,#c8f4ff@.6,#4fb8ff)"'),
  2130: core(GOLD, at(64, 64, path(star(5, 20, 10, 3), 'fill="#fffbe0"'))),
  2133: truss(['#ffffff', '#ffb07a', '#c05a30']),
  2136:
    path('M8 84Q10 20 64 16Q118 20 120 84Q94 100 64 100T8 84Z', 'fill="v(#ffe0b0,#f08040@.5,#8a3020)"') +
    path(
      'M30 90Q32 36 64 18M98 90Q96 36 64 18M12 66Q64 86 116 66',
      'fill="none" stroke="#5a1c14" stroke-opacity=".5" stroke-width="4"',
    ) +
    emoji('fire', 64, 98, 44, { turn: 180 }),
  2137:
    circle(64, 64, 50, 'fill="v(#7d8ca8,#3c4864)"') +
    circle(64, 64, 40, 'fill="r(#f0fcff/.95,#9fdcff@.6/.9,#4a8ae0)"') +
    line('M40 56Q46 38 64 34', '#ffffff', 8),
  2138: slab(
    ['#7af0a0', '#2aa060', '#146040'],
    0.2,
    `${rect(-18, -18, 36, 36, 5, 'fill="#26304a"')}${path('M-32 -12H-18M-32 4H-18M18 -8H32M18 10H32M-8 -32V-18M8 18V32M-10 18V32M10 -32V-18', 'stroke="#ffe08a" stroke-width="4"')}`,
  ),
  2151:
    circle(64, 64, 52, 'fill="d(#f0e0d0,#b8988a@.5,#6a5450)"') +
    circle(64, 64, 36, 'fill="none" stroke="#5a4844" stroke-opacity=".4" stroke-width="3"') +
    circle(64, 64, 15, 'fill="v(#5f6c84,#dfe8f5)"') +
    emoji('dashing-away', 106, 32, 38),
  2152: glyph('circular-sawblade', 64, 64, 116, 'd(#ffe8d0,#f0a06a@.5,#9a4c28)'),
  2153: emoji('gear', 48, 50, 78) + emoji('gear', 88, 88, 62, { filter: 'tint(#ffb07a)' }),
  2154:
    emoji('gear', 46, 78, 64, { filter: 'tint(#ffe08a)' }) +
    emoji('gear', 84, 44, 58, { filter: 'tint(#b8e0ff)' }) +
    emoji('gear', 94, 94, 42),
  2160: core(RED),
  2314: core(CYAN, emoji('shield', 64, 64, 40)),

  // Food and medicine
  31: one('potato', { filter: 'hue(-38)' }),
  38: one('roasted-sweet-potato'),
  69: with2(one('tangerine', { filter: 'hue(150)' }), 'bubbles', 46, 96, 34),
  2120: one('cucumber'),
  2121: one('broccoli', { filter: 'fade(.3)' }),
  2122: one('peanuts'),
  2123: one('ear-of-corn'),
  2146: one('fire-extinguisher', { filter: 'hue(205)' }) + emoji('bubbles', 96, 36, 40),
  2155: tin('#6fb84a', emoji('cucumber', 64, 80, 44)),
  2156: tube('hue(-60)', emoji('red-heart', 92, 92, 46)),
  2157: one('adhesive-bandage'),
  2158:
    one('roll-of-paper') +
    rect(70, 74, 46, 46, 12, 'fill="v(#ff8a78,#e0302a)" stroke="#ffffff" stroke-width="4"') +
    line('M93 84V110M80 97H106', '#ffffff', 8),
  2159: one('beverage-box', { filter: 'hue(70)' }),
  2165: tin('#8ad07a', emoji('herb', 64, 78, 50)),
  96: one('dumpling'),

  // Worn
  2135: one('goggles', { filter: 'hue(190)' }),
  2301: helmet(WOOD, '#8fe0ff'),
  2302: armour(WOOD, '#8fe0a0'),
  2303: greaves(WOOD, '#8fe0a0'),
  2304: boots('tint(#ffd8a8)'),
  2305: boots('hue(90)', 'running-shoe'),
  2306: helmet(VIOLET, '#ffe08a'),
  2307: armour(RED, '#ffd25c'),
  2308: greaves(RED, '#ffd25c'),
  2309: boots('hue(-30)') + emoji('mushroom', 98, 98, 42),
  2310: helmet(ICE, '#ffffff') + emoji('snowflake', 100, 100, 40),
  2311: armour(GOLD, '#7af0ff'),
  2312: greaves(STEEL, '#ff4f4a'),
  2313: boots('hue(60)', 'running-shoe') + emoji('wing', 30, 46, 48),
  2315: one('fire-extinguisher', { filter: 'hue(220)' }),
  2316: armour(RIFT, '#ff7af0'),
  2317: armour(RIFT, '#ffe08a') + emoji('crown', 64, 22, 48),
  2318: helmet(RIFT, '#ff7af0'),
  2319: helmet(RIFT, '#ffe08a') + emoji('crown', 64, 22, 54),

  // The festival
  94: one('money-bag', { filter: 'hue(-40)' }),
  95: circle(64, 64, 54, 'fill="v(#ff6a5a,#c8202a)"') + glyph('flower-emblem', 64, 64, 88, '#fff0c8'),

  // Stories
  ...pages(3001, 3006, 'deer', diary),
  ...pages(3011, 3015, 'cherry-blossom', diary),
  ...pages(3021, 3025, 'ringed-planet', diary),
  ...pages(3031, 3035, 'eye', dusk),
  ...pages(3041, 3046, 'military-medal', log),
  ...pages(3051, 3057, 'compass', chart),

  // Signs of what is to do
  1: one('pick'),
  9: model('Chest', 64, 64, 124),
  45: one('alarm-clock'),
  53:
    emoji('fire', 42, 106, 44, { turn: 180 }) +
    emoji('fire', 86, 106, 44, { turn: 180 }) +
    one('backpack', { filter: 'hue(220)' }, 100),
  92: model('Monster1', 64, 64, 124),
  997: one('high-voltage') + emoji('warning', 98, 98, 52),
  998: one('hammer-and-wrench') + emoji('warning', 98, 98, 52),
  1000: one('classical-building', { filter: 'tint(#d9c8ff)' }),
  1001: glow('#ffd34a') + one('glowing-star', {}, 96) + letters('EXP', 64, 104, 32, '#ffffff', '#8a4208', 8),
  1502:
    glow('#4fb8ff', 62) +
    circle(64, 64, 50, 'fill="none" stroke="#9fe4ff" stroke-width="5"') +
    circle(64, 64, 38, 'fill="none" stroke="#ffffff" stroke-opacity=".7" stroke-width="3"') +
    at(64, 64, path(star(6, 38, 20, 1), 'fill="#9fe4ff" fill-opacity=".3" stroke="#e2faff" stroke-width="4"')),

  // Space areas
  100: world('blue'),
  101: world('violet'),
  102: one('comet'),
  103:
    emoji('rock', 44, 44, 56, { filter: 'tint(#c8b090)' }) +
    emoji('rock', 88, 62, 60, { filter: 'tint(#b09878)' }) +
    emoji('rock', 50, 94, 48, { filter: 'tint(#d8c0a0)' }) +
    emoji('rock', 98, 104, 30, { filter: 'tint(#b09878)' }),
  104: world('rose'),
  105:
    world('teal') +
    path(
      'M10 90Q64 132 118 82',
      'fill="none" stroke="#ffffff" stroke-opacity=".85" stroke-width="4" stroke-dasharray="3 9" stroke-linecap="round"',
    ),
  106: one('crescent-moon'),
  107: world('green'),
};
