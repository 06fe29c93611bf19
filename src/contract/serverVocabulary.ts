// The words that the client has in common with the service, in one place. The client itself reads only the
// default background, from its own file.
export * from './defaultAccountBackground';
export * from './federation';
export * from './serverErrors';

/** The bounds of a numeric range. */
export enum Operation {
  GT = '$gt',
  GTE = '$gte',
  LT = '$lt',
  LTE = '$lte',
}

export enum LogicOperation {
  NE = '$ne',
}

export enum SortOrder {
  ASC = 1,
  DESC = -1,
}

export enum ModSortKey {
  RELEASE_DATE = 'releaseDate',
  RATE_COUNT = 'rateCount',
  RATE_AVG = 'rateAvg',
  LAST_RATE_AT = 'lastRateAt',
  LAST_EDIT_AT = 'lastEditAt',
  CREATED_AT = 'createdAt',
  UPDATED_AT = 'updatedAt',
}

/** Where a scenario's entry came from; the empty text is this service itself. */
export enum ModOrigin {
  CNMODS = 'cnmods',
  BOOTH = 'booth',
  SELF = '',
}

/** A scenario must carry every chosen tag, or any of them. */
export enum TagFilterMode {
  ALL = 'all',
  IN = 'in',
}

export enum ModRateInfoKey {
  ONE = '1',
  TWO = '2',
  THREE = '3',
  FOUR = '4',
  FIVE = '5',
}

/** Player, game master, spectator. */
export enum RateView {
  PL = 0,
  KP = 1,
  OB = 2,
}

export enum RateType {
  Rate = 0,
  Mark = 1,
}

export enum AccessLevel {
  Public = 'public',
  Private = 'private',
}

export enum RateSortKey {
  RATE_AT = 'rateAt',
  LIKE_COUNT = 'likeCount',
  RATE = 'rate',
  WILSON_SCORE = 'wilsonScore',
  CREATED_AT = 'createdAt',
  REMARK_LENGTH = 'remarkLength',
  HAPPY_COUNT = 'declareCounts.happy',
}

export enum RemarkContentType {
  Markdown = 'markdown',
  Richtext = 'richtext',
}
