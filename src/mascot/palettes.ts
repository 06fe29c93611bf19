const COVER = { cover0: '#2b3044', cover1: '#3a4060', cover2: '#4a5276' };

/** Tones run from the faintest (t1) to the strongest (t5) contrast with the screen behind the scene. */
export const LIGHT_PALETTE = {
  t1: '#efeffc',
  t2: '#e5e5f9',
  t2b: '#dadbf5',
  t3: '#c9cbee',
  t4: '#a3a6d6',
  t5: '#5b6183',
  paper: '#ffffff',
  shadow: 'rgba(51, 58, 75, 0.1)',
  ground: '#c3c5ec',
  lens: 'rgba(255, 255, 255, 0.6)',
  ...COVER,
};

export type ScenePalette = typeof LIGHT_PALETTE;

export const DARK_PALETTE: ScenePalette = {
  t1: '#22263a',
  t2: '#272b40',
  t2b: '#30354d',
  t3: '#3b4160',
  t4: '#545b82',
  t5: '#a9aed0',
  paper: '#dadcf0',
  shadow: 'rgba(0, 0, 0, 0.3)',
  ground: '#3b4160',
  lens: '#22263a',
  ...COVER,
};
