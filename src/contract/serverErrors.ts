/**
 * Provides numeric error codes and a family of error classes that pair such a code with an HTTP
 * status. Each subclass fixes its status and supplies a default code and message, which the caller
 * may replace; `AppError` stores the code and hands the message to `Error`.
 */
export enum AuthErrorCode {
  REFRESH_TOKEN_DISABLES = 200001,
  ACCESS_TOKEN_EXPIRED = 200002,
  PERMISSION_DENIED = 200003,
}

export enum BaseErrorCode {
  UNKNOWN_ERROR = 999,
  BAD_REQUEST = 1000,
  /**
   * Also the default of `UnauthorizedError`, so the code alone can't tell 401 from 403; use
   * `statusCode`.
   */
  FORBIDDEN = 1003,
  NOT_FOUND = 1004,
  CONFLICT = 1009,
  TOO_MANY_REQUESTS = 1029,
  MOD_FILE_REQUIRED = 2001,
  MOD_AUTHOR_REQUIRED = 2002,
  MOD_RELATED_LINKS_REQUIRED = 2003,
  MOD_EDITOR_ACCOUNT_TOO_NEW = 2004,
  MOD_EDITOR_NOT_ENOUGH_LIKES = 2005,
  MOD_EDITOR_ALREADY = 2006,
  MOD_HAS_PUBLIC_RATES = 2007,
  MOD_MERGE_IN_PROGRESS = 2008,
  MOD_LICENSE_INVALID = 2009,
  ACCOUNT_HAS_SUBMISSIONS = 3001,
  PLAY_INVITE_INVALID = 4001,
  PLAY_ALREADY_SEATED = 4002,
}

/**
 * Has no `statusCode` of its own: code that catches an `AppError` must narrow it before reading
 * one.
 */
export class AppError extends Error {
  // Written out in every class: release builds shorten the names of classes.
  override name = 'AppError';

  constructor(
    readonly errorCode: number,
    message?: string,
  ) {
    // Without a message, `Error` leaves the text empty.
    super(message);
  }
}

export class BadRequestError extends AppError {
  override name = 'BadRequestError';
  readonly statusCode = 400;

  /**
   * Defaults replace only undefined, so passing undefined as the code changes just the message.
   */
  constructor(errorCode: number = BaseErrorCode.BAD_REQUEST, message = 'Bad Request') {
    super(errorCode, message);
  }
}

export class UnauthorizedError extends AppError {
  override name = 'UnauthorizedError';
  readonly statusCode = 401;

  // There is no code of its own for a missing sign-in.
  constructor(errorCode: number = BaseErrorCode.FORBIDDEN, message = 'Unauthorized') {
    super(errorCode, message);
  }
}

export class ForbiddenError extends AppError {
  override name = 'ForbiddenError';
  readonly statusCode = 403;

  constructor(errorCode: number = BaseErrorCode.FORBIDDEN, message = 'Forbidden') {
    super(errorCode, message);
  }
}

export class NotFoundError extends AppError {
  override name = 'NotFoundError';
  readonly statusCode = 404;

  constructor(errorCode: number = BaseErrorCode.NOT_FOUND, message = 'Not Found') {
    super(errorCode, message);
  }
}

export class ConflictError extends AppError {
  override name = 'ConflictError';
  readonly statusCode = 409;

  /**
   * A specific code keeps the status and text: `MOD_MERGE_IN_PROGRESS` gives 2008 with 409 and
   * "Conflict".
   */
  constructor(errorCode: number = BaseErrorCode.CONFLICT, message = 'Conflict') {
    super(errorCode, message);
  }
}

export class TooManyRequestsError extends AppError {
  override name = 'TooManyRequestsError';
  readonly statusCode = 429;

  constructor(errorCode: number = BaseErrorCode.TOO_MANY_REQUESTS, message = 'Too Many Requests') {
    super(errorCode, message);
  }
}

export class InternalError extends AppError {
  override name = 'InternalError';
  readonly statusCode = 500;

  /**
   * The default code is 999, outside the 1000 range of the other defaults.
   */
  constructor(errorCode: number = BaseErrorCode.UNKNOWN_ERROR, message = 'Internal Server Error') {
    super(errorCode, message);
  }
}
