import type { PRESET_TOKENS, ThemeColors } from './tokens';

/** What a preset replaces in one scheme. Every other colour keeps its base value or is derived from these. */
export type PresetColors = Partial<Pick<ThemeColors, (typeof PRESET_TOKENS)[number]>>;

export interface ThemePreset {
  /** A name, the same in every language. */
  label: string;
  light: PresetColors;
  dark: PresetColors;
}

/**
 * In the order in which the settings list them.
 *
 * `primary` has two jobs at once: it is text on `background` and `card`, and the fill under the white label of
 * the main buttons. That leaves dark schemes only a narrow band of middle brightness for it. And it marks links and
 * what is chosen among other words: a grey wouldn't be seen there.
 */
export const THEME_PRESETS: Record<string, ThemePreset> = {
  orvanel: { label: 'Orvanel', light: {}, dark: {} },
  'modern-minimal': {
    label: 'Modern Minimal',
    light: {
      background: '#ffffff', foreground: '#333333', card: '#ffffff', cardForeground: '#333333',
      primary: '#3b82f6', primaryForeground: '#ffffff', secondary: '#f3f4f6', secondaryForeground: '#4b5563',
      muted: '#f9fafb', mutedForeground: '#6b7280', accent: '#e0f2fe', accentForeground: '#1e3a8a',
      destructive: '#ef4444', border: '#e5e7eb', input: '#e5e7eb', ring: '#3b82f6',
    },
    dark: {
      background: '#171717', foreground: '#e5e5e5', card: '#262626', cardForeground: '#e5e5e5',
      primary: '#3b82f6', primaryForeground: '#ffffff', secondary: '#262626', secondaryForeground: '#e5e5e5',
      muted: '#1f1f1f', mutedForeground: '#a3a3a3', accent: '#1e3a8a', accentForeground: '#bfdbfe',
      destructive: '#ef4444', border: '#404040', input: '#404040', ring: '#3b82f6',
    },
  },
  'violet-bloom': {
    label: 'Violet Bloom',
    light: {
      background: '#fcfbfe', foreground: '#171226', card: '#ffffff', cardForeground: '#171226',
      primary: '#7a2de5', primaryForeground: '#ffffff', secondary: '#efebff', secondaryForeground: '#40355e',
      muted: '#f2f1f6', mutedForeground: '#63626a', accent: '#f8def9', accentForeground: '#542a57',
      destructive: '#c51e21', border: '#dfdde4', input: '#dfdde4', ring: '#7a2de5',
    },
    dark: {
      background: '#120f17', foreground: '#eae8f0', card: '#1b1723', cardForeground: '#eae8f0',
      primary: '#9e5dfe', primaryForeground: '#0f0a18', secondary: '#2e2641', secondaryForeground: '#dad2ef',
      muted: '#2c2933', mutedForeground: '#a6a2ae', accent: '#512254', accentForeground: '#f0c8f1',
      destructive: '#ef4c4b', border: '#35323d', input: '#35323d', ring: '#9e5dfe',
    },
  },
  't3-chat': {
    label: 'T3 Chat',
    light: {
      background: '#faeaf8', foreground: '#451c3d', card: '#fff8fd', cardForeground: '#451c3d',
      primary: '#942464', primaryForeground: '#ffffff', secondary: '#f0d9ed', secondaryForeground: '#512f4f',
      muted: '#f3dff1', mutedForeground: '#715b6c', accent: '#e8d5f7', accentForeground: '#4b2e60',
      destructive: '#c51e21', border: '#e2cadf', input: '#e2cadf', ring: '#942464',
    },
    dark: {
      background: '#201221', foreground: '#f1e5f1', card: '#2d1c2d', cardForeground: '#f1e5f1',
      primary: '#de599c', primaryForeground: '#17080f', secondary: '#362637', secondaryForeground: '#e5cfe6',
      muted: '#3b2c3c', mutedForeground: '#af9eaf', accent: '#46335a', accentForeground: '#e2ccfd',
      destructive: '#f24f4d', border: '#483648', input: '#483648', ring: '#de599c',
    },
  },
  twitter: {
    label: 'Twitter',
    light: {
      background: '#ffffff', foreground: '#0f1419', card: '#f7f8f8', cardForeground: '#0f1419',
      primary: '#1e9df1', primaryForeground: '#ffffff', secondary: '#0f1419', secondaryForeground: '#ffffff',
      muted: '#e5e5e6', mutedForeground: '#0f1419', accent: '#e3ecf6', accentForeground: '#1e9df1',
      destructive: '#f4212e', border: '#e1eaef', input: '#f7f9fa', ring: '#1da1f2',
    },
    dark: {
      background: '#000000', foreground: '#e7e9ea', card: '#17181c', cardForeground: '#d9d9d9',
      primary: '#1c9cf0', primaryForeground: '#ffffff', secondary: '#f0f3f4', secondaryForeground: '#0f1419',
      muted: '#181818', mutedForeground: '#72767a', accent: '#061622', accentForeground: '#1c9cf0',
      destructive: '#f4212e', border: '#242628', input: '#22303c', ring: '#1da1f2',
    },
  },
  'mocha-mousse': {
    label: 'Mocha Mousse',
    light: {
      background: '#f6ede4', foreground: '#3d281f', card: '#fdf7f1', cardForeground: '#3d281f',
      primary: '#814f3b', primaryForeground: '#ffffff', secondary: '#ebddd0', secondaryForeground: '#4b3928',
      muted: '#efe2d7', mutedForeground: '#6f5e57', accent: '#eeccba', accentForeground: '#612c06',
      destructive: '#b63b35', border: '#ddcec0', input: '#ddcec0', ring: '#814f3b',
    },
    dark: {
      background: '#2a1d18', foreground: '#f2e7e3', card: '#352620', cardForeground: '#f2e7e3',
      primary: '#be866a', primaryForeground: '#160a05', secondary: '#41312c', secondaryForeground: '#e6d3cb',
      muted: '#433530', mutedForeground: '#b1a09a', accent: '#5f3f31', accentForeground: '#faccb7',
      destructive: '#ea6761', border: '#52423c', input: '#52423c', ring: '#be866a',
    },
  },
  bubblegum: {
    label: 'Bubblegum',
    light: {
      background: '#feeaf2', foreground: '#4e2235', card: '#fff8fb', cardForeground: '#4e2235',
      primary: '#cb0b71', primaryForeground: '#ffffff', secondary: '#fed4e6', secondaryForeground: '#582d42',
      muted: '#fedbea', mutedForeground: '#765a64', accent: '#b0ebea', accentForeground: '#004747',
      destructive: '#c51e21', border: '#f0c4d8', input: '#f0c4d8', ring: '#cb0b71',
    },
    dark: {
      background: '#261019', foreground: '#f5e4ea', card: '#351824', cardForeground: '#f5e4ea',
      primary: '#ef4992', primaryForeground: '#17080d', secondary: '#3e232e', secondaryForeground: '#eecdd9',
      muted: '#422933', mutedForeground: '#b59da5', accent: '#015353', accentForeground: '#a0e7e6',
      destructive: '#f24f4d', border: '#50333e', input: '#50333e', ring: '#ef4992',
    },
  },
  'amethyst-haze': {
    label: 'Amethyst Haze',
    light: {
      background: '#efedf7', foreground: '#363246', card: '#f9f8fd', cardForeground: '#363246',
      primary: '#6c5594', primaryForeground: '#ffffff', secondary: '#e0dded', secondaryForeground: '#3f3855',
      muted: '#e5e2f0', mutedForeground: '#62606d', accent: '#ebcfdb', accentForeground: '#5a2b43',
      destructive: '#bc332e', border: '#d2cedf', input: '#d2cedf', ring: '#6c5594',
    },
    dark: {
      background: '#1f1c28', foreground: '#eae8f2', card: '#282533', cardForeground: '#eae8f2',
      primary: '#9c84c7', primaryForeground: '#0f0a18', secondary: '#33313e', secondaryForeground: '#d8d5e6',
      muted: '#373441', mutedForeground: '#a5a2b1', accent: '#543948', accentForeground: '#f3cae0',
      destructive: '#ec605b', border: '#444150', input: '#444150', ring: '#9c84c7',
    },
  },
  notebook: {
    label: 'Notebook',
    light: {
      background: '#fcfaf1', foreground: '#232933', card: '#ffffff', cardForeground: '#232933',
      primary: '#2a4a88', primaryForeground: '#ffffff', secondary: '#e2edf7', secondaryForeground: '#234058',
      muted: '#f2f1e5', mutedForeground: '#5d646e', accent: '#f8eb89', accentForeground: '#453e00',
      destructive: '#be2f2b', border: '#c7dbea', input: '#c7dbea', ring: '#2a4a88',
    },
    dark: {
      background: '#1d2022', foreground: '#e9e8e2', card: '#25292c', cardForeground: '#e9e8e2',
      primary: '#6e95c6', primaryForeground: '#060e18', secondary: '#313537', secondaryForeground: '#d4d8db',
      muted: '#343738', mutedForeground: '#a6a59e', accent: '#605619', accentForeground: '#f2e9b3',
      destructive: '#ea655f', border: '#384754', input: '#384754', ring: '#6e95c6',
    },
  },
  'doom-64': {
    label: 'Doom 64',
    light: {
      background: '#dad6d0', foreground: '#1a1512', card: '#ece9e5', cardForeground: '#1a1512',
      primary: '#800613', primaryForeground: '#ffffff', secondary: '#cbc5bd', secondaryForeground: '#321b00',
      muted: '#d0cac3', mutedForeground: '#4f4740', accent: '#c2c99e', accentForeground: '#2e3300',
      destructive: '#7d3501', border: '#b9b2aa', input: '#b9b2aa', ring: '#800613',
    },
    dark: {
      background: '#191512', foreground: '#e1ddd7', card: '#25211d', cardForeground: '#e1ddd7',
      primary: '#f24f4a', primaryForeground: '#180807', secondary: '#2d2926', secondaryForeground: '#dcd6d2',
      muted: '#34302c', mutedForeground: '#a8a49e', accent: '#444d1d', accentForeground: '#d3deaa',
      destructive: '#e77311', border: '#3e3a36', input: '#3e3a36', ring: '#f24f4a',
    },
  },
  catppuccin: {
    label: 'Catppuccin',
    light: {
      background: '#f6eae6', foreground: '#423141', card: '#fcf5f2', cardForeground: '#423141',
      primary: '#894488', primaryForeground: '#ffffff', secondary: '#ebdad4', secondaryForeground: '#5a3022',
      muted: '#eedfda', mutedForeground: '#695d67', accent: '#f0d1b7', accentForeground: '#5b3100',
      destructive: '#c32525', border: '#ddcbc5', input: '#ddcbc5', ring: '#894488',
    },
    dark: {
      background: '#281c24', foreground: '#f1e6ec', card: '#33252e', cardForeground: '#f1e6ec',
      primary: '#bb7abd', primaryForeground: '#140914', secondary: '#3f303a', secondaryForeground: '#e4d1dd',
      muted: '#41333c', mutedForeground: '#b09fa9', accent: '#5f442e', accentForeground: '#f6cfb0',
      destructive: '#f55d59', border: '#50414b', input: '#50414b', ring: '#bb7abd',
    },
  },
  graphite: {
    label: 'Graphite',
    light: {
      background: '#dbdee2', foreground: '#1e2226', card: '#ebedef', cardForeground: '#1e2226',
      primary: '#315a86', primaryForeground: '#ffffff', secondary: '#cbd0d5', secondaryForeground: '#373d44',
      muted: '#d0d5d9', mutedForeground: '#53585e', accent: '#b3bcc5', accentForeground: '#263a50',
      destructive: '#ab3933', border: '#bcc1c7', input: '#bcc1c7', ring: '#315a86',
    },
    dark: {
      background: '#1d2228', foreground: '#e6eaef', card: '#252c32', cardForeground: '#e6eaef',
      primary: '#7097c0', primaryForeground: '#0a0e12', secondary: '#31373e', secondaryForeground: '#d1d8e1',
      muted: '#343a40', mutedForeground: '#9fa5ad', accent: '#46515d', accentForeground: '#cde0f5',
      destructive: '#e56e67', border: '#42484f', input: '#42484f', ring: '#7097c0',
    },
  },
  perpetuity: {
    label: 'Perpetuity',
    light: {
      background: '#dff3f3', foreground: '#02353a', card: '#f1fbfa', cardForeground: '#02353a',
      primary: '#04686b', primaryForeground: '#ffffff', secondary: '#c8e7e6', secondaryForeground: '#1f4444',
      muted: '#d0ebea', mutedForeground: '#4b676a', accent: '#abe0dc', accentForeground: '#004744',
      destructive: '#b83832', border: '#b7d9d8', input: '#b7d9d8', ring: '#04686b',
    },
    dark: {
      background: '#001a1f', foreground: '#dbedf1', card: '#02262a', cardForeground: '#dbedf1',
      primary: '#10a49e', primaryForeground: '#001110', secondary: '#0f2f35', secondaryForeground: '#bbdfe6',
      muted: '#17353a', mutedForeground: '#90aaaf', accent: '#0d4c4c', accentForeground: '#a0e7e6',
      destructive: '#e95854', border: '#214046', input: '#214046', ring: '#10a49e',
    },
  },
  'kodama-grove': {
    label: 'Kodama Grove',
    light: {
      background: '#e6e3c5', foreground: '#362d15', card: '#f3efd9', cardForeground: '#362d15',
      primary: '#475e23', primaryForeground: '#ffffff', secondary: '#dad5a7', secondaryForeground: '#423e21',
      muted: '#ded9b2', mutedForeground: '#635940', accent: '#e6c598', accentForeground: '#543600',
      destructive: '#b6332e', border: '#ccc696', input: '#ccc696', ring: '#475e23',
    },
    dark: {
      background: '#232216', foreground: '#eaeae0', card: '#2d2c1d', cardForeground: '#eaeae0',
      primary: '#829d4f', primaryForeground: '#0a0f03', secondary: '#383829', secondaryForeground: '#d9d9c7',
      muted: '#3b3a2c', mutedForeground: '#a6a696', accent: '#5b4225', accentForeground: '#f4d1a9',
      destructive: '#f5625d', border: '#49493a', input: '#49493a', ring: '#829d4f',
    },
  },
  'cosmic-night': {
    label: 'Cosmic Night',
    light: {
      background: '#eae9fc', foreground: '#1d183e', card: '#f8f7ff', cardForeground: '#1d183e',
      primary: '#492ab3', primaryForeground: '#ffffff', secondary: '#dad9f6', secondaryForeground: '#3c3660',
      muted: '#e0def7', mutedForeground: '#5d5d76', accent: '#9fe1f1', accentForeground: '#004552',
      destructive: '#c51e21', border: '#cccae8', input: '#cccae8', ring: '#492ab3',
    },
    dark: {
      background: '#0d0b21', foreground: '#e8e8f7', card: '#161330', cardForeground: '#e8e8f7',
      primary: '#8076fa', primaryForeground: '#0c0b1a', secondary: '#1f1e38', secondaryForeground: '#d4d4f2',
      muted: '#27263d', mutedForeground: '#a2a2b7', accent: '#034a5b', accentForeground: '#a3e3f8',
      destructive: '#ef4c4b', border: '#2f2e4a', input: '#2f2e4a', ring: '#8076fa',
    },
  },
  tangerine: {
    label: 'Tangerine',
    light: {
      background: '#fff9f1', foreground: '#282016', card: '#ffffff', cardForeground: '#282016',
      primary: '#be5200', primaryForeground: '#ffffff', secondary: '#ffe7ce', secondaryForeground: '#55350d',
      muted: '#f8efe3', mutedForeground: '#6a6256', accent: '#cceaae', accentForeground: '#2d4608',
      destructive: '#c51e21', border: '#e5dbcc', input: '#e5dbcc', ring: '#be5200',
    },
    dark: {
      background: '#111b11', foreground: '#e4ece3', card: '#182619', cardForeground: '#e4ece3',
      primary: '#ef6c05', primaryForeground: '#180903', secondary: '#243024', secondaryForeground: '#cdddcd',
      muted: '#283528', mutedForeground: '#9ba99b', accent: '#345123', accentForeground: '#c4e2b4',
      destructive: '#f3504e', border: '#344134', input: '#344134', ring: '#ef6c05',
    },
  },
  'quantum-rose': {
    label: 'Quantum Rose',
    light: {
      background: '#ffeff2', foreground: '#44152e', card: '#fffafb', cardForeground: '#44152e',
      primary: '#c10152', primaryForeground: '#ffffff', secondary: '#f9dce1', secondaryForeground: '#5b2c38',
      muted: '#fce2e7', mutedForeground: '#725c66', accent: '#e0d3fb', accentForeground: '#453065',
      destructive: '#c51e21', border: '#ebcdd3', input: '#ebcdd3', ring: '#c10152',
    },
    dark: {
      background: '#1a0f2b', foreground: '#ebe7f5', card: '#26173a', cardForeground: '#ebe7f5',
      primary: '#f14477', primaryForeground: '#18080b', secondary: '#2f2243', secondaryForeground: '#dbd2ef',
      muted: '#342947', mutedForeground: '#a7a1b5', accent: '#483376', accentForeground: '#dad0fe',
      destructive: '#ef4c4b', border: '#3f3355', input: '#3f3355', ring: '#f14477',
    },
  },
  nature: {
    label: 'Nature',
    light: {
      background: '#f6f4e8', foreground: '#362517', card: '#fdfcf7', cardForeground: '#362517',
      primary: '#1a7121', primaryForeground: '#ffffff', secondary: '#efe3cf', secondaryForeground: '#503807',
      muted: '#edeadb', mutedForeground: '#6d6057', accent: '#bee3be', accentForeground: '#18491c',
      destructive: '#c51f21', border: '#dbd6c5', input: '#dbd6c5', ring: '#1a7121',
    },
    dark: {
      background: '#112316', foreground: '#e0eee3', card: '#182d1e', cardForeground: '#e0eee3',
      primary: '#43a74c', primaryForeground: '#051106', secondary: '#243929', secondaryForeground: '#c6dfcb',
      muted: '#273b2c', mutedForeground: '#97aa9c', accent: '#584428', accentForeground: '#efd3ac',
      destructive: '#fa5654', border: '#344a3a', input: '#344a3a', ring: '#43a74c',
    },
  },
  'bold-tech': {
    label: 'Bold Tech',
    light: {
      background: '#ffffff', foreground: '#070f2c', card: '#f6f8fe', cardForeground: '#070f2c',
      primary: '#0c25ec', primaryForeground: '#ffffff', secondary: '#dee8fd', secondaryForeground: '#2b3c62',
      muted: '#ebebeb', mutedForeground: '#60636a', accent: '#d2f66b', accentForeground: '#364400',
      destructive: '#c51e21', border: '#c1d1f3', input: '#c1d1f3', ring: '#0c25ec',
    },
    dark: {
      background: '#060a18', foreground: '#e4e9f6', card: '#0d152a', cardForeground: '#e4e9f6',
      primary: '#4980ff', primaryForeground: '#070d1a', secondary: '#182a5a', secondaryForeground: '#cbd8f3',
      muted: '#222838', mutedForeground: '#9ca4b8', accent: '#475f02', accentForeground: '#def1bf',
      destructive: '#ef4c4b', border: '#243971', input: '#243971', ring: '#4980ff',
    },
  },
  'elegant-luxury': {
    label: 'Elegant Luxury',
    light: {
      background: '#faf6f3', foreground: '#211816', card: '#fefdfc', cardForeground: '#211816',
      primary: '#7f1f2d', primaryForeground: '#ffffff', secondary: '#ede7e2', secondaryForeground: '#563416',
      muted: '#f1ece8', mutedForeground: '#6a615f', accent: '#efdcb1', accentForeground: '#4d3a00',
      destructive: '#c32525', border: '#ded8d3', input: '#ded8d3', ring: '#7f1f2d',
    },
    dark: {
      background: '#1a0c0d', foreground: '#efeae2', card: '#281416', cardForeground: '#efeae2',
      primary: '#b48e4d', primaryForeground: '#140c01', secondary: '#301f20', secondaryForeground: '#e9d1d2',
      muted: '#362726', mutedForeground: '#ada393', accent: '#6b1d28', accentForeground: '#fec8c9',
      destructive: '#ed4a4c', border: '#412e30', input: '#412e30', ring: '#b48e4d',
    },
  },
  'amber-minimal': {
    label: 'Amber Minimal',
    light: {
      background: '#ffffff', foreground: '#252628', card: '#ffffff', cardForeground: '#252628',
      primary: '#a66704', primaryForeground: '#ffffff', secondary: '#f3f3f5', secondaryForeground: '#273d62',
      muted: '#f1f2f4', mutedForeground: '#66696f', accent: '#fff1c8', accentForeground: '#4b3b00',
      destructive: '#c51f21', border: '#dcdee1', input: '#dcdee1', ring: '#a66704',
    },
    dark: {
      background: '#171717', foreground: '#e9e9e9', card: '#242424', cardForeground: '#e9e9e9',
      primary: '#d18201', primaryForeground: '#160a01', secondary: '#2b2b2b', secondaryForeground: '#d7d7d7',
      muted: '#333333', mutedForeground: '#a4a4a4', accent: '#633f0c', accentForeground: '#f6d0a6',
      destructive: '#f55150', border: '#3c3c3c', input: '#3c3c3c', ring: '#d18201',
    },
  },
  supabase: {
    label: 'Supabase',
    light: {
      background: '#fbfcfb', foreground: '#161917', card: '#ffffff', cardForeground: '#161917',
      primary: '#038456', primaryForeground: '#ffffff', secondary: '#eef1ef', secondaryForeground: '#124830',
      muted: '#f0f2f1', mutedForeground: '#5e6561', accent: '#bdefd7', accentForeground: '#004933',
      destructive: '#c51f21', border: '#dadddb', input: '#dadddb', ring: '#038456',
    },
    dark: {
      background: '#111312', foreground: '#f0f2f1', card: '#1a1c1b', cardForeground: '#f0f2f1',
      primary: '#06a96f', primaryForeground: '#021109', secondary: '#252726', secondaryForeground: '#d5d8d7',
      muted: '#292d2b', mutedForeground: '#a0a7a2', accent: '#184431', accentForeground: '#aee7ca',
      destructive: '#ef4c4b', border: '#353736', input: '#353736', ring: '#06a96f',
    },
  },
  'neo-brutalism': {
    label: 'Neo Brutalism',
    light: {
      background: '#ffffff', foreground: '#000000', card: '#ffffff', cardForeground: '#000000',
      primary: '#ff3333', primaryForeground: '#ffffff', secondary: '#ffff00', secondaryForeground: '#000000',
      muted: '#f0f0f0', mutedForeground: '#333333', accent: '#0066ff', accentForeground: '#ffffff',
      destructive: '#000000', border: '#000000', input: '#000000', ring: '#ff3333',
    },
    dark: {
      background: '#000000', foreground: '#ffffff', card: '#333333', cardForeground: '#ffffff',
      primary: '#ff6666', primaryForeground: '#000000', secondary: '#ffff33', secondaryForeground: '#000000',
      muted: '#1a1a1a', mutedForeground: '#cccccc', accent: '#3399ff', accentForeground: '#000000',
      destructive: '#ffffff', border: '#ffffff', input: '#ffffff', ring: '#ff6666',
    },
  },
  'solar-dusk': {
    label: 'Solar Dusk',
    light: {
      background: '#faeede', foreground: '#472f24', card: '#fef8f0', cardForeground: '#472f24',
      primary: '#913116', primaryForeground: '#ffffff', secondary: '#f0dec6', secondaryForeground: '#52370c',
      muted: '#f3e4cf', mutedForeground: '#765d52', accent: '#cdceee', accentForeground: '#39346a',
      destructive: '#c42223', border: '#e2cfb6', input: '#e2cfb6', ring: '#913116',
    },
    dark: {
      background: '#1e130e', foreground: '#f1e7e3', card: '#2b1d16', cardForeground: '#f1e7e3',
      primary: '#d97925', primaryForeground: '#170a02', secondary: '#342721', secondaryForeground: '#e5d3cc',
      muted: '#392d27', mutedForeground: '#b0a19a', accent: '#3f3e61', accentForeground: '#d3d3fe',
      destructive: '#f04d4c', border: '#453731', input: '#453731', ring: '#d97925',
    },
  },
  claymorphism: {
    label: 'Claymorphism',
    light: {
      background: '#e5e0dd', foreground: '#352b29', card: '#f3efed', cardForeground: '#352b29',
      primary: '#8e4a61', primaryForeground: '#ffffff', secondary: '#d8d1cc', secondaryForeground: '#513624',
      muted: '#dcd6d2', mutedForeground: '#605756', accent: '#b7dbca', accentForeground: '#004933',
      destructive: '#b7302c', border: '#cac2bd', input: '#cac2bd', ring: '#8e4a61',
    },
    dark: {
      background: '#252020', foreground: '#ede8e8', card: '#2f2929', cardForeground: '#ede8e8',
      primary: '#c68096', primaryForeground: '#17080d', secondary: '#3b3535', secondaryForeground: '#ddd5d5',
      muted: '#3d3737', mutedForeground: '#aba2a2', accent: '#375449', accentForeground: '#bbe5d3',
      destructive: '#ee6660', border: '#4c4646', input: '#4c4646', ring: '#c68096',
    },
  },
  cyberpunk: {
    label: 'Cyberpunk',
    light: {
      background: '#f0f4fa', foreground: '#100f22', card: '#ffffff', cardForeground: '#100f22',
      primary: '#c60090', primaryForeground: '#ffffff', secondary: '#aaf0f4', secondaryForeground: '#034649',
      muted: '#e4eaf2', mutedForeground: '#62626c', accent: '#f8ed60', accentForeground: '#433f01',
      destructive: '#c51e21', border: '#d0d6e1', input: '#d0d6e1', ring: '#c60090',
    },
    dark: {
      background: '#0a0718', foreground: '#e9e8f6', card: '#140f28', cardForeground: '#e9e8f6',
      primary: '#f514b4', primaryForeground: '#160810', secondary: '#2c2250', secondaryForeground: '#d6d4f1',
      muted: '#272437', mutedForeground: '#a4a2b7', accent: '#026266', accentForeground: '#b1f8fb',
      destructive: '#ef4c4b', border: '#2c293f', input: '#2c293f', ring: '#0deaeb',
    },
  },
  'pastel-dreams': {
    label: 'Pastel Dreams',
    light: {
      background: '#fef2ee', foreground: '#3a374e', card: '#fefbfa', cardForeground: '#3a374e',
      primary: '#655cb8', primaryForeground: '#ffffff', secondary: '#d0f5e4', secondaryForeground: '#0b4834',
      muted: '#fae6e0', mutedForeground: '#636172', accent: '#ffd4e0', accentForeground: '#61253b',
      destructive: '#c51f21', border: '#e9d2ca', input: '#e9d2ca', ring: '#655cb8',
    },
    dark: {
      background: '#222130', foreground: '#e9e8f4', card: '#2b293b', cardForeground: '#e9e8f4',
      primary: '#8f8bdd', primaryForeground: '#0c0b1a', secondary: '#2c4946', secondaryForeground: '#c0e1de',
      muted: '#393747', mutedForeground: '#b2b0c3', accent: '#6d4454', accentForeground: '#ffd3e3',
      destructive: '#f7605b', border: '#484659', input: '#484659', ring: '#8f8bdd',
    },
  },
  'clean-slate': {
    label: 'Clean Slate',
    light: {
      background: '#f2f5f9', foreground: '#1e293a', card: '#ffffff', cardForeground: '#1e293a',
      primary: '#385984', primaryForeground: '#ffffff', secondary: '#e2e7ec', secondaryForeground: '#2d3f52',
      muted: '#e7ecf0', mutedForeground: '#5f646a', accent: '#d2e0ee', accentForeground: '#233f5b',
      destructive: '#b73a33', border: '#d3d8de', input: '#d3d8de', ring: '#385984',
    },
    dark: {
      background: '#121b29', foreground: '#e3eaf6', card: '#1d2838', cardForeground: '#e3eaf6',
      primary: '#6a97c6', primaryForeground: '#050e18', secondary: '#252f40', secondaryForeground: '#cbd8ee',
      muted: '#2d3645', mutedForeground: '#9aa5b8', accent: '#374960', accentForeground: '#c0dafc',
      destructive: '#e9645f', border: '#364051', input: '#364051', ring: '#6a97c6',
    },
  },
  caffeine: {
    label: 'Caffeine',
    light: {
      background: '#f9f8f7', foreground: '#1a1512', card: '#fefdfd', cardForeground: '#1a1512',
      primary: '#4b3122', primaryForeground: '#ffffff', secondary: '#ebe9e7', secondaryForeground: '#453b30',
      muted: '#f0eeed', mutedForeground: '#69615d', accent: '#ecd8b6', accentForeground: '#513801',
      destructive: '#b24039', border: '#dcdad8', input: '#dcdad8', ring: '#4b3122',
    },
    dark: {
      background: '#100e0c', foreground: '#f0ebe0', card: '#1b1715', cardForeground: '#f0ebe0',
      primary: '#aa8f6b', primaryForeground: '#120c05', secondary: '#24211e', secondaryForeground: '#dbd6d3',
      muted: '#2c2927', mutedForeground: '#a7a49e', accent: '#503b25', accentForeground: '#f0d1b1',
      destructive: '#da635d', border: '#34312e', input: '#34312e', ring: '#aa8f6b',
    },
  },
  'ocean-breeze': {
    label: 'Ocean Breeze',
    light: {
      background: '#e7f6fd', foreground: '#163045', card: '#fbfeff', cardForeground: '#163045',
      primary: '#01729f', primaryForeground: '#ffffff', secondary: '#c7ecf3', secondaryForeground: '#05454e',
      muted: '#daedf5', mutedForeground: '#576572', accent: '#eee1bc', accentForeground: '#4c3b00',
      destructive: '#c02a28', border: '#c3dae4', input: '#c3dae4', ring: '#01729f',
    },
    dark: {
      background: '#071e2c', foreground: '#deecf6', card: '#0d2a39', cardForeground: '#deecf6',
      primary: '#0ca1c6', primaryForeground: '#001016', secondary: '#193344', secondaryForeground: '#c0dcef',
      muted: '#203847', mutedForeground: '#94a8b6', accent: '#56492d', accentForeground: '#e8d5af',
      destructive: '#f25b57', border: '#2a4556', input: '#2a4556', ring: '#0ca1c6',
    },
  },
  'retro-arcade': {
    label: 'Retro Arcade',
    light: {
      background: '#f8f4de', foreground: '#201e51', card: '#fdfbed', cardForeground: '#201e51',
      primary: '#c50220', primaryForeground: '#ffffff', secondary: '#fbe48d', secondaryForeground: '#493c06',
      muted: '#f0eacd', mutedForeground: '#5e617a', accent: '#89e7e6', accentForeground: '#004747',
      destructive: '#a01675', border: '#ded7b3', input: '#ded7b3', ring: '#c50220',
    },
    dark: {
      background: '#100f37', foreground: '#e6e9f7', card: '#191948', cardForeground: '#e6e9f7',
      primary: '#f54748', primaryForeground: '#180807', secondary: '#342d69', secondaryForeground: '#d4d4f2',
      muted: '#2a2b54', mutedForeground: '#a0a3b8', accent: '#04585c', accentForeground: '#a2e9ec',
      destructive: '#ed58a9', border: '#313565', input: '#313565', ring: '#f54748',
    },
  },
  'midnight-bloom': {
    label: 'Midnight Bloom',
    light: {
      background: '#e9edf5', foreground: '#171f3e', card: '#f6f8fd', cardForeground: '#171f3e',
      primary: '#712a76', primaryForeground: '#ffffff', secondary: '#d8deea', secondaryForeground: '#2b3c62',
      muted: '#dee3ee', mutedForeground: '#5d606b', accent: '#edcce5', accentForeground: '#592850',
      destructive: '#c51f21', border: '#c9cfdc', input: '#c9cfdc', ring: '#712a76',
    },
    dark: {
      background: '#0a1326', foreground: '#e2eaf7', card: '#121e33', cardForeground: '#e2eaf7',
      primary: '#c867c6', primaryForeground: '#140814', secondary: '#1c273d', secondaryForeground: '#c9d8f3',
      muted: '#232e42', mutedForeground: '#9aa5b8', accent: '#52305a', accentForeground: '#edc9f5',
      destructive: '#ef4c4b', border: '#2b384f', input: '#2b384f', ring: '#c867c6',
    },
  },
  candyland: {
    label: 'Candyland',
    light: {
      background: '#ffeff3', foreground: '#3c243a', card: '#fefbfc', cardForeground: '#3c243a',
      primary: '#027493', primaryForeground: '#ffffff', secondary: '#ffd9e6', secondaryForeground: '#562f3f',
      muted: '#ffe0e8', mutedForeground: '#715b6e', accent: '#fced95', accentForeground: '#463d01',
      destructive: '#c02a28', border: '#f2c9d4', input: '#f2c9d4', ring: '#027493',
    },
    dark: {
      background: '#2c1422', foreground: '#f4e4ec', card: '#391d2d', cardForeground: '#f4e4ec',
      primary: '#0ca1c6', primaryForeground: '#001016', secondary: '#46325c', secondaryForeground: '#ddd1ed',
      muted: '#472d3c', mutedForeground: '#b6a0ac', accent: '#892f59', accentForeground: '#ffd4e3',
      destructive: '#f45754', border: '#563848', input: '#563848', ring: '#0ca1c6',
    },
  },
  'northern-lights': {
    label: 'Northern Lights',
    light: {
      background: '#eaf6f9', foreground: '#15273e', card: '#f8fdfd', cardForeground: '#15273e',
      primary: '#047554', primaryForeground: '#ffffff', secondary: '#d7e8ed', secondaryForeground: '#084551',
      muted: '#deedf1', mutedForeground: '#5c646e', accent: '#dfd4f8', accentForeground: '#453065',
      destructive: '#c02a28', border: '#c7dade', input: '#c7dade', ring: '#047554',
    },
    dark: {
      background: '#071529', foreground: '#e1eaf7', card: '#0e2036', cardForeground: '#e1eaf7',
      primary: '#06a87c', primaryForeground: '#01110a', secondary: '#192941', secondaryForeground: '#c8d9f2',
      muted: '#213045', mutedForeground: '#99a6b8', accent: '#4d336e', accentForeground: '#e0cdff',
      destructive: '#f04c4b', border: '#293a53', input: '#293a53', ring: '#06a87c',
    },
  },
  'vintage-paper': {
    label: 'Vintage Paper',
    light: {
      background: '#f1e1c2', foreground: '#3a2a1b', card: '#f7ecd3', cardForeground: '#3a2a1b',
      primary: '#7d4414', primaryForeground: '#ffffff', secondary: '#e9d2a2', secondaryForeground: '#453c29',
      muted: '#ebd7ae', mutedForeground: '#6c5744', accent: '#a5d5da', accentForeground: '#00464d',
      destructive: '#b03b34', border: '#dbc390', input: '#dbc390', ring: '#7d4414',
    },
    dark: {
      background: '#291e12', foreground: '#e6ddc8', card: '#342718', cardForeground: '#e6ddc8',
      primary: '#5f9ea2', primaryForeground: '#041011', secondary: '#403324', secondaryForeground: '#e6d4c2',
      muted: '#423528', mutedForeground: '#aca491', accent: '#62472c', accentForeground: '#f9d2ad',
      destructive: '#e56b64', border: '#524335', input: '#524335', ring: '#5f9ea2',
    },
  },
  'sunset-horizon': {
    label: 'Sunset Horizon',
    light: {
      background: '#fff0e8', foreground: '#492537', card: '#fef9f6', cardForeground: '#492537',
      primary: '#c83c25', primaryForeground: '#ffffff', secondary: '#fadecf', secondaryForeground: '#5a3118',
      muted: '#fde4d7', mutedForeground: '#745b66', accent: '#fbdea0', accentForeground: '#4f3900',
      destructive: '#ae0440', border: '#edcfbf', input: '#edcfbf', ring: '#c83c25',
    },
    dark: {
      background: '#2a1220', foreground: '#f4e4ec', card: '#371c2c', cardForeground: '#f4e4ec',
      primary: '#e9683f', primaryForeground: '#180805', secondary: '#422636', secondaryForeground: '#eccddd',
      muted: '#452c3a', mutedForeground: '#b39da9', accent: '#6b4716', accentForeground: '#fcd6ab',
      destructive: '#f94a6c', border: '#543647', input: '#543647', ring: '#e9683f',
    },
  },
  'starry-night': {
    label: 'Starry Night',
    light: {
      background: '#e3eefc', foreground: '#11213e', card: '#f1f7ff', cardForeground: '#11213e',
      primary: '#1a469d', primaryForeground: '#ffffff', secondary: '#d0e0f4', secondaryForeground: '#223e61',
      muted: '#d7e4f6', mutedForeground: '#576174', accent: '#f5de87', accentForeground: '#493c00',
      destructive: '#c51e21', border: '#c0d1e7', input: '#c0d1e7', ring: '#1a469d',
    },
    dark: {
      background: '#091532', foreground: '#efebdd', card: '#0e2043', cardForeground: '#efebdd',
      primary: '#b98d1b', primaryForeground: '#130c01', secondary: '#1a2a4c', secondaryForeground: '#cad8f3',
      muted: '#21304e', mutedForeground: '#9cacc5', accent: '#13457e', accentForeground: '#bedafe',
      destructive: '#ee524f', border: '#2a3b5e', input: '#2a3b5e', ring: '#b98d1b',
    },
  },
  claude: {
    label: 'Claude',
    light: {
      background: '#f8f7f1', foreground: '#252420', card: '#fefdfb', cardForeground: '#252420',
      primary: '#b35538', primaryForeground: '#ffffff', secondary: '#eae8df', secondaryForeground: '#483c0d',
      muted: '#efede5', mutedForeground: '#66635c', accent: '#e6e1d3', accentForeground: '#483c1b',
      destructive: '#c32525', border: '#dbd9d0', input: '#dbd9d0', ring: '#b35538',
    },
    dark: {
      background: '#232120', foreground: '#ebe9e8', card: '#2d2b29', cardForeground: '#ebe9e8',
      primary: '#db795b', primaryForeground: '#180805', secondary: '#383634', secondaryForeground: '#dad7d5',
      muted: '#3b3937', mutedForeground: '#a9a39e', accent: '#4b4742', accentForeground: '#e0d6ca',
      destructive: '#fb5e5a', border: '#494745', input: '#494745', ring: '#db795b',
    },
  },
  vercel: {
    label: 'Vercel',
    light: {
      background: '#ffffff', foreground: '#030303', card: '#ffffff', cardForeground: '#030303',
      primary: '#0b5cd5', primaryForeground: '#ffffff', secondary: '#f2f2f2', secondaryForeground: '#3d3d3d',
      muted: '#f1f1f1', mutedForeground: '#636363', accent: '#d5e6ff', accentForeground: '#1f3d68',
      destructive: '#c51e21', border: '#dedede', input: '#dedede', ring: '#0b5cd5',
    },
    dark: {
      background: '#000000', foreground: '#ffffff', card: '#0f0f0f', cardForeground: '#ffffff',
      primary: '#3a81f6', primaryForeground: '#0d0d0d', secondary: '#222222', secondaryForeground: '#d7d7d7',
      muted: '#242424', mutedForeground: '#a4a4a4', accent: '#0f3f9c', accentForeground: '#c3d8ff',
      destructive: '#ef4c4b', border: '#2e2e2e', input: '#2e2e2e', ring: '#3a81f6',
    },
  },
  darkmatter: {
    label: 'Darkmatter',
    light: {
      background: '#e7ecee', foreground: '#0d181e', card: '#f2f6f7', cardForeground: '#0d181e',
      primary: '#19485b', primaryForeground: '#ffffff', secondary: '#d7dee1', secondaryForeground: '#2d404a',
      muted: '#dce2e5', mutedForeground: '#5a6166', accent: '#d0cee4', accentForeground: '#3d365e',
      destructive: '#b34039', border: '#c8cfd3', input: '#c8cfd3', ring: '#19485b',
    },
    dark: {
      background: '#04080a', foreground: '#e6eaed', card: '#0b1317', cardForeground: '#e6eaed',
      primary: '#5e9cb0', primaryForeground: '#040f13', secondary: '#141a1e', secondaryForeground: '#d1d9dd',
      muted: '#1f2628', mutedForeground: '#9fa6aa', accent: '#35314d', accentForeground: '#d6d2fd',
      destructive: '#dd615b', border: '#242a2d', input: '#242a2d', ring: '#5e9cb0',
    },
  },
  mono: {
    label: 'Mono',
    light: {
      background: '#f3f3f3', foreground: '#1b1b1b', card: '#ffffff', cardForeground: '#1b1b1b',
      primary: '#2f5d80', primaryForeground: '#ffffff', secondary: '#e4e4e4', secondaryForeground: '#3d3d3d',
      muted: '#e9e9e9', mutedForeground: '#636363', accent: '#d7d7d7', accentForeground: '#3d3d3d',
      destructive: '#b24039', border: '#d6d6d6', input: '#d6d6d6', ring: '#2f5d80',
    },
    dark: {
      background: '#1e1e1e', foreground: '#e9e9e9', card: '#292929', cardForeground: '#e9e9e9',
      primary: '#7398b8', primaryForeground: '#0d0d0d', secondary: '#333333', secondaryForeground: '#d7d7d7',
      muted: '#373737', mutedForeground: '#a4a4a4', accent: '#4d4d4d', accentForeground: '#dadada',
      destructive: '#e36c65', border: '#444444', input: '#444444', ring: '#7398b8',
    },
  },
  'soft-pop': {
    label: 'Soft Pop',
    light: {
      background: '#fbf8f1', foreground: '#252530', card: '#ffffff', cardForeground: '#252530',
      primary: '#037465', primaryForeground: '#ffffff', secondary: '#faecb6', secondaryForeground: '#453d1d',
      muted: '#f2eee5', mutedForeground: '#62626c', accent: '#fed5da', accentForeground: '#632532',
      destructive: '#bc332e', border: '#e0dacf', input: '#e0dacf', ring: '#037465',
    },
    dark: {
      background: '#1e1e22', foreground: '#e9e9ed', card: '#28282e', cardForeground: '#e9e9ed',
      primary: '#00a790', primaryForeground: '#00110d', secondary: '#443d24', secondaryForeground: '#dfd8ba',
      muted: '#37373b', mutedForeground: '#a9a9b0', accent: '#7b3b49', accentForeground: '#fed2d9',
      destructive: '#f45d59', border: '#434348', input: '#434348', ring: '#00a790',
    },
  },
  'sage-garden': {
    label: 'Sage Garden',
    light: {
      background: '#ecf1e3', foreground: '#2a372c', card: '#f8f9f3', cardForeground: '#2a372c',
      primary: '#2c6b3c', primaryForeground: '#ffffff', secondary: '#dce3cf', secondaryForeground: '#3a402e',
      muted: '#e2e7d6', mutedForeground: '#57665a', accent: '#f1cfc6', accentForeground: '#612a1d',
      destructive: '#b34039', border: '#cdd4c0', input: '#cdd4c0', ring: '#2c6b3c',
    },
    dark: {
      background: '#1b211c', foreground: '#e6ebe7', card: '#232b25', cardForeground: '#e6ebe7',
      primary: '#799c7d', primaryForeground: '#080f09', secondary: '#2f3630', secondaryForeground: '#d1dad2',
      muted: '#323933', mutedForeground: '#9fa7a0', accent: '#5b4038', accentForeground: '#f6cdc0',
      destructive: '#e46c65', border: '#3f4741', input: '#3f4741', ring: '#799c7d',
    },
  },
};

export const THEME_PRESET_ORDER = Object.keys(THEME_PRESETS);
