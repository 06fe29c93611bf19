/** How much the service takes: characters in a text, entries in a list. The validator asks them here, and so do fields. */

export const PLAY_LIMITS = {
  scenario: 200,
  system: 100,
  /** Of a player or a character. */
  name: 100,
  position: 100,
  result: 32,
  note: 5000,
  minutes: 10_000,
  pictures: 50,
  logFiles: 20,
  coPlayers: 20,
} as const;

export const SCENARIO_LIMITS = {
  authors: 50,
  author: 255,
  role: 255,
  handouts: 20,
  handoutName: 100,
  handoutDescription: 500,
  translatedTitle: 500,
  translatedDescription: 10_000,
  licenseTerms: 2000,
  licenseUrl: 2000,
} as const;

export const POST_LIMITS = { text: 50_000, pollOptions: 4, pollOption: 50 } as const;

export const CHANGELOG_LIMITS = { items: 50, text: 500 } as const;

export const COLLECTION_NAME_MAX = 20;

/** A moderator's answer to a report or an appeal. */
export const REPLY_MAX = 500;
