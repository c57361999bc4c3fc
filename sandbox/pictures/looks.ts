/*
 * Lists for every theme the motifs, scenes, fonts and colours that suit it. It is plain data:
 * nothing here draws or chooses, and the names stand for drawings and fonts kept in the
 * neighbouring modules. The four lists of a theme are independent of each other, so any motif
 * should look right before any scene of the same theme and under any of its colour rows. The three
 * colours of a row belong together and are best changed as a set.
 */
import type { ThemeName } from '../casino/themes';
import type { FontName } from './lettering';
import type { MotifName } from './motifs';
import type { SceneName } from './scenes';

/**
 * Motifs, scenes and fonts are checked against the names their modules export, so a misspelt one
 * does not compile. Colours are plain strings and get no such check. They are written as a hash
 * with six hex digits, the form that mix can read: it takes the pairs at positions 1, 3 and 5, so
 * a colour word like red would give no usable channels. The order within a row matters just as
 * much, because three strings in the wrong places still fit the type. The type does not forbid an
 * empty list either; every theme below has at least one entry in each.
 */
type Look = {
  motifs: MotifName[];
  scenes: SceneName[];
  fonts: FontName[];
  /** Deep colour, bright colour and that of the title. */
  colours: [string, string, string][];
};

/**
 * A theme added to ThemeName does not compile until it has an entry here, and a key that is no
 * theme is refused. The lists multiply: fruits has 8 motifs, 2 scenes, 3 fonts and 5 colour rows,
 * which allows 240 combinations, while dice has 1, 3, 2 and 3 and allows 18. Some scenes are
 * written twice on purpose of weight: desert fills 2 of the 4 places in egypt, so an even pick
 * would give it half the time. Removing the double as a duplicate would change that share. Theme,
 * motif and scene names overlap, as with dice or night, but are separate types.
 */
export const LOOKS: Record<ThemeName, Look> = {
  fruits: {
    motifs: ['cherries', 'lemon', 'melon', 'plum', 'grapes', 'strawberry', 'seven', 'bell'],
    scenes: ['rays', 'curtain'],
    fonts: ['Luckiest Guy', 'Lilita One', 'Bungee'],
    colours: [
      ['#7a0b2e', '#ff4a5a', '#ffd43b'],
      ['#5a1fa8', '#b04dff', '#ffe14d'],
      ['#0f6b3f', '#2bc46f', '#ffd43b'],
      ['#b34700', '#ffa52b', '#ff3b5c'],
      ['#123a8c', '#2f8fff', '#ffd43b'],
    ],
  },
  sweets: {
    motifs: ['candy', 'lollipop', 'cupcake', 'doughnut', 'icecream', 'strawberry'],
    scenes: ['candy', 'candy', 'rays'],
    fonts: ['Lilita One', 'Luckiest Guy'],
    colours: [
      ['#c2257c', '#ff8fc7', '#ff4fa3'],
      ['#5a3fd6', '#a99bff', '#ff5fa2'],
      ['#0f8f9f', '#7fe9ff', '#ff4fa3'],
      ['#d9572b', '#ffc08a', '#ff4a7a'],
    ],
  },
  egypt: {
    motifs: ['scarab', 'pharaoh', 'pyramid', 'ankh', 'eye'],
    scenes: ['desert', 'desert', 'rays', 'cave'],
    fonts: ['Cinzel'],
    colours: [
      ['#7a2d0c', '#ffb347', '#ffc933'],
      ['#2a1a6b', '#d97b3f', '#ffd43b'],
      ['#0b4a5a', '#e0b04a', '#ffe08a'],
      ['#5a0f3a', '#ff8c5a', '#ffc933'],
    ],
  },
  thunder: {
    motifs: ['lightning', 'column', 'amphora', 'trident', 'crown'],
    scenes: ['snow', 'rays', 'night', 'space'],
    fonts: ['Cinzel'],
    colours: [
      ['#1b3b8c', '#6fb4ff', '#ffd43b'],
      ['#3a1a7a', '#9b7bff', '#ffe08a'],
      ['#0b5a7a', '#5fd3e0', '#ffffff'],
    ],
  },
  norse: {
    motifs: ['helmet', 'axe', 'shield', 'wolf'],
    scenes: ['snow', 'night', 'forest'],
    fonts: ['Pirata One', 'Cinzel'],
    colours: [
      ['#16304a', '#5f9fc7', '#cfe9ff'],
      ['#2b2a4a', '#c76b4a', '#ffc933'],
      ['#123a3a', '#4fb59a', '#e9fff4'],
    ],
  },
  pirates: {
    motifs: ['chest', 'parrot', 'compass', 'wheelOfShip', 'skull', 'anchor'],
    scenes: ['sea', 'night', 'desert'],
    fonts: ['Pirata One', 'Rye'],
    colours: [
      ['#0b3a5a', '#2ba8c7', '#ffc933'],
      ['#3a1030', '#e0603a', '#ffd86b'],
      ['#0f4a3a', '#3fc49a', '#ffe08a'],
    ],
  },
  east: {
    motifs: ['lantern', 'koi', 'lotus', 'coin', 'panda', 'fan', 'teapot'],
    scenes: ['rays', 'night', 'forest', 'sea'],
    fonts: ['Lilita One', 'Righteous'],
    colours: [
      ['#7a0a12', '#f0382b', '#ffd43b'],
      ['#0b4a3a', '#1fae7a', '#ffd86b'],
      ['#5a0f4a', '#ff5f8f', '#ffe08a'],
      ['#7a3d00', '#ffb01f', '#e3173e'],
    ],
  },
  west: {
    motifs: ['star', 'hat', 'cactus', 'horseshoe', 'nugget', 'dynamite'],
    scenes: ['desert', 'desert', 'rays'],
    fonts: ['Rye'],
    colours: [
      ['#6b2410', '#ff9a4a', '#ffe08a'],
      ['#3a2060', '#ff7a5a', '#ffd43b'],
      ['#7a3a10', '#f2c063', '#e3452b'],
    ],
  },
  space: {
    motifs: ['planet', 'ufo', 'rocket', 'alien'],
    scenes: ['space'],
    fonts: ['Orbitron', 'Russo One', 'Righteous'],
    colours: [
      ['#12104a', '#5a3fff', '#7fe9ff'],
      ['#2a0a4a', '#c73fff', '#ffe14d'],
      ['#04304a', '#1fa8e0', '#9bff7a'],
    ],
  },
  wild: {
    motifs: ['fox', 'tiger', 'owl', 'bear', 'wolf', 'raccoon', 'bison'],
    scenes: ['forest', 'night', 'desert'],
    fonts: ['Lilita One', 'Luckiest Guy', 'Righteous'],
    colours: [
      ['#0f3f2f', '#4fb56f', '#ffd43b'],
      ['#1a2a5a', '#5f7fe0', '#ffb347'],
      ['#5a1f10', '#ff9f4a', '#ffe9a8'],
      ['#2a1a4a', '#a05fd0', '#ffd43b'],
    ],
  },
  magic: {
    motifs: ['potion', 'crystal', 'witchHat', 'book', 'owl'],
    scenes: ['night', 'cave', 'space'],
    fonts: ['Righteous', 'Creepster', 'Cinzel'],
    colours: [
      ['#2a0f5a', '#8f4fff', '#d9ff6b'],
      ['#0f2a5a', '#3f9fff', '#ff9fe0'],
      ['#3a0a3a', '#d03fa0', '#ffe14d'],
    ],
  },
  gems: {
    motifs: ['diamond', 'ruby', 'emerald', 'crown'],
    scenes: ['rays', 'cave', 'space'],
    fonts: ['Righteous', 'Limelight', 'Russo One'],
    colours: [
      ['#1a0f5a', '#5f4fff', '#7fe9ff'],
      ['#5a0a2a', '#ff3f6f', '#ffe9f0'],
      ['#06403a', '#1fc49a', '#e9fff4'],
      ['#10204a', '#3f7fd0', '#ffd43b'],
    ],
  },
  fiesta: {
    motifs: ['sugarSkull', 'sombrero', 'maracas', 'chilli'],
    scenes: ['rays', 'desert', 'city'],
    fonts: ['Luckiest Guy', 'Lilita One'],
    colours: [
      ['#8c0f4a', '#ff8c2b', '#1fe0d0'],
      ['#0f5a6b', '#1fc8c8', '#ffe14d'],
      ['#5a1f8c', '#ff4fa3', '#ffd43b'],
    ],
  },
  night: {
    motifs: ['pumpkin', 'ghost', 'bat', 'skull', 'witchHat'],
    scenes: ['night', 'night', 'forest'],
    fonts: ['Creepster'],
    colours: [
      ['#1d0f3a', '#7b3fd0', '#9bff4a'],
      ['#2a0a0f', '#ff6a1f', '#ffe14d'],
      ['#0a2a2a', '#2fae8f', '#ff8c2b'],
    ],
  },
  winter: {
    motifs: ['snowflake', 'penguin', 'gift', 'bear'],
    scenes: ['snow'],
    fonts: ['Lilita One', 'Luckiest Guy'],
    colours: [
      ['#1b4f9c', '#7fc4ff', '#e3173e'],
      ['#3a2a8c', '#a9a0ff', '#2f7fff'],
      ['#0f6b7a', '#8fe9e9', '#d92b4a'],
    ],
  },
  farm: {
    motifs: ['pig', 'hen', 'egg', 'clover'],
    scenes: ['candy', 'rays', 'forest'],
    fonts: ['Luckiest Guy', 'Lilita One'],
    colours: [
      ['#2f7a2a', '#8fd95f', '#ff5a36'],
      ['#1f6fae', '#7fd3ff', '#ffd43b'],
      ['#a84a1f', '#ffc46b', '#e3173e'],
    ],
  },
  mine: {
    motifs: ['pickaxe', 'nugget', 'dynamite', 'lantern', 'diamond'],
    scenes: ['cave'],
    fonts: ['Rye', 'Russo One'],
    colours: [
      ['#3a2010', '#e08a2b', '#ffd43b'],
      ['#0f2a3a', '#2f9fc7', '#ffe9a8'],
      ['#2a1040', '#a04fe0', '#ffd43b'],
    ],
  },
  jungle: {
    motifs: ['idol', 'toucan', 'frog', 'parrot', 'tiger'],
    scenes: ['forest', 'rays', 'desert'],
    fonts: ['Lilita One', 'Bungee', 'Luckiest Guy'],
    colours: [
      ['#063f2a', '#2fb55f', '#ffd43b'],
      ['#0b4a4a', '#3fd0a0', '#ff8c2b'],
      ['#4a2a0a', '#d9a02b', '#e9ff9b'],
    ],
  },
  music: {
    motifs: ['discoBall', 'vinyl', 'guitar', 'microphone'],
    scenes: ['city', 'curtain', 'space'],
    fonts: ['Righteous', 'Limelight', 'Bungee'],
    colours: [
      ['#2a0a5a', '#ff3fa8', '#7fe9ff'],
      ['#0a1a5a', '#7b4fff', '#ffe14d'],
      ['#5a0a2a', '#ff6a3f', '#fff3c4'],
    ],
  },
  ocean: {
    motifs: ['fish', 'hook', 'octopus', 'pearl', 'anchor', 'lobster'],
    scenes: ['sea'],
    fonts: ['Luckiest Guy', 'Lilita One'],
    colours: [
      ['#05305f', '#1f9fd9', '#ffd43b'],
      ['#053f4a', '#1fc4b5', '#ffe9a8'],
      ['#1a1f6b', '#4f7fff', '#ff9f4a'],
    ],
  },
  clover: {
    motifs: ['clover', 'pot', 'rainbow', 'horseshoe'],
    scenes: ['candy', 'rays', 'forest'],
    fonts: ['Lilita One', 'Luckiest Guy'],
    colours: [
      ['#0a5a2a', '#3fc45f', '#ffd43b'],
      ['#0f4a6b', '#5fc7d9', '#d9ff6b'],
    ],
  },
  joker: {
    motifs: ['jester', 'cards', 'seven', 'dice'],
    scenes: ['curtain', 'rays'],
    fonts: ['Limelight', 'Bungee', 'Luckiest Guy'],
    colours: [
      ['#3a0a6b', '#a03fe0', '#ffd43b'],
      ['#6b0a1f', '#f03a4a', '#ffe9a8'],
      ['#0a3f3a', '#1fae8f', '#ffd43b'],
    ],
  },
  honey: {
    motifs: ['bee', 'honey', 'bear'],
    scenes: ['candy', 'rays'],
    fonts: ['Lilita One', 'Luckiest Guy'],
    colours: [
      ['#b35a00', '#ffc233', '#ff7a1f'],
      ['#2f7a2a', '#a8d95f', '#ffb01f'],
    ],
  },
  robots: {
    motifs: ['robot', 'gear'],
    scenes: ['city', 'space', 'cave'],
    fonts: ['Orbitron', 'Russo One'],
    colours: [
      ['#0a1a3a', '#2f7fe0', '#7fe9ff'],
      ['#3a200a', '#d98a3f', '#ffe9a8'],
      ['#2a0a4a', '#ff3fd0', '#7fffe0'],
    ],
  },
  volcano: {
    motifs: ['volcano', 'flame', 'parrot'],
    scenes: ['cave', 'rays', 'night'],
    fonts: ['Bungee', 'Russo One', 'Luckiest Guy'],
    colours: [
      ['#4a0a0a', '#ff5a1f', '#ffd43b'],
      ['#2a0a3a', '#e03f6f', '#ffb01f'],
    ],
  },
  roulette: {
    motifs: ['roulette'],
    scenes: ['studio', 'table'],
    fonts: ['Cinzel', 'Righteous', 'Limelight'],
    colours: [
      ['#3a0a1a', '#a01f3f', '#ffd86b'],
      ['#0a2a4a', '#1f6fae', '#e9f4ff'],
      ['#0a3a2a', '#1f8f5f', '#ffe9a8'],
      ['#2a1a4a', '#6f3fc0', '#ffd86b'],
    ],
  },
  blackjack: {
    motifs: ['dealer', 'host'],
    scenes: ['studio'],
    fonts: ['Cinzel', 'Righteous', 'Limelight'],
    colours: [
      ['#0a3a2a', '#1f8f5f', '#ffe9a8'],
      ['#1a1a4a', '#3f4fc0', '#ffd86b'],
      ['#3a1a0a', '#a0602f', '#fff0d0'],
    ],
  },
  baccarat: {
    motifs: ['host', 'dealer', 'cards'],
    scenes: ['studio'],
    fonts: ['Cinzel', 'Limelight'],
    colours: [
      ['#4a0a1a', '#c02f4f', '#ffd86b'],
      ['#0a2a3a', '#1f7f8f', '#ffe9a8'],
    ],
  },
  shows: {
    motifs: ['luckyWheel', 'balloon', 'microphone', 'dice'],
    scenes: ['curtain', 'studio', 'rays'],
    fonts: ['Luckiest Guy', 'Bungee', 'Lilita One'],
    colours: [
      ['#3a0a8c', '#a03fff', '#ffe14d'],
      ['#8c0a4a', '#ff4f8f', '#ffe9a8'],
      ['#0a4a8c', '#2fb5ff', '#ffd43b'],
    ],
  },
  rocket: {
    motifs: ['rocket', 'balloon', 'paperPlane', 'kite'],
    scenes: ['space', 'night', 'candy'],
    fonts: ['Russo One', 'Orbitron', 'Righteous'],
    colours: [
      ['#1a0a4a', '#ff3f5f', '#ffffff'],
      ['#0a2a5a', '#3f9fff', '#ffe14d'],
      ['#0a3a3a', '#1fd0a0', '#ffffff'],
    ],
  },
  mines: {
    motifs: ['bomb', 'diamond', 'egg', 'football', 'coin', 'sack'],
    scenes: ['rays', 'space', 'city'],
    fonts: ['Russo One', 'Bungee', 'Righteous'],
    colours: [
      ['#0f1a3a', '#3f5fd0', '#7fffb0'],
      ['#3a0a3a', '#c03fd0', '#ffe14d'],
      ['#0a3a2a', '#2fc48f', '#ffffff'],
    ],
  },
  dice: {
    motifs: ['dice'],
    scenes: ['rays', 'table', 'space'],
    fonts: ['Russo One', 'Bungee'],
    colours: [
      ['#4a0a2a', '#f03f5f', '#ffffff'],
      ['#0a2a5a', '#2f8fff', '#ffe14d'],
      ['#2a0a5a', '#8f4fff', '#7fffd0'],
    ],
  },
  poker: {
    motifs: ['cards', 'chips'],
    scenes: ['table'],
    fonts: ['Limelight', 'Cinzel', 'Righteous'],
    colours: [
      ['#04302a', '#158a5f', '#ffd86b'],
      ['#2a0a1a', '#a01f3f', '#ffe9a8'],
      ['#0a1a3a', '#1f4fa0', '#ffd86b'],
    ],
  },
  wheel: {
    motifs: ['roulette', 'chips'],
    scenes: ['table', 'rays'],
    fonts: ['Cinzel', 'Limelight'],
    colours: [
      ['#04302a', '#158a5f', '#ffd86b'],
      ['#3a0a0a', '#b0302f', '#ffe9a8'],
    ],
  },
  bingo: {
    motifs: ['numbersBalls', 'barrel'],
    scenes: ['rays', 'candy'],
    fonts: ['Luckiest Guy', 'Lilita One', 'Bungee'],
    colours: [
      ['#0a3f8c', '#3fb5ff', '#ffe14d'],
      ['#8c0a5a', '#ff6fb5', '#ffffff'],
      ['#3a1f8c', '#8f7fff', '#7fffd0'],
    ],
  },
};
