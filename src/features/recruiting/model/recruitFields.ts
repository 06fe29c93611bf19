export const RECRUIT_STYLES = ['cinema', 'ticket', 'ink', 'receipt', 'press'] as const;
export type RecruitStyle = (typeof RECRUIT_STYLES)[number];

/** Of the saved picture, in pixels. */
export const RECRUIT_CARD_SIZES: Record<RecruitStyle, { width: number; height: number }> = {
  cinema: { width: 1200, height: 675 },
  ticket: { width: 1500, height: 600 },
  ink: { width: 1200, height: 800 },
  receipt: { width: 1080, height: 1350 },
  press: { width: 1080, height: 1350 },
};

/** Whom the poster looks for: players, or somebody to lead the game. */
export const RECRUIT_ROLES = ['pl', 'kp'] as const;
export type RecruitRole = (typeof RECRUIT_ROLES)[number];

export const RECRUIT_FORMATS = ['voice', 'text', 'semi', 'offline'] as const;
export type RecruitFormat = (typeof RECRUIT_FORMATS)[number];

/** What people choose and type for a poster. */
export interface RecruitFields {
  style: RecruitStyle;
  role: RecruitRole;
  /** Whether the card shows a picture of the scenario. */
  useCover: boolean;
  /** Index among the scenario's pictures. */
  picture: number;
  format: RecruitFormat;
  /** How many are wanted; for somebody who looks for a game master, who is there already. */
  players: string;
  duration: string;
  /** In the order of the form, empty lines included. */
  dates: string[];
  tools: string;
  conditions: string;
  contact: string;
  /** A link that the card shows as a QR code. */
  qr: string;
  tags: string[];
  /** Stands in its field until it is added. */
  typedTag: string;
}
