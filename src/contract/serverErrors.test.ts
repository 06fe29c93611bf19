/*
 * Checks the class, name, code, status and default message of the errors.
 */
import { AppError, BaseErrorCode, ConflictError, UnauthorizedError } from './serverErrors';

test('an error keeps its class, and its own words unless told others', () => {
  const error = new ConflictError(BaseErrorCode.MOD_MERGE_IN_PROGRESS);
  expect(error).toBeInstanceOf(AppError);
  expect(error).toMatchObject({ name: 'ConflictError', errorCode: 2008, statusCode: 409, message: 'Conflict' });
  // 1003 is the `FORBIDDEN` code, which a missing sign-in shares.
  expect(new UnauthorizedError()).toMatchObject({ errorCode: 1003, statusCode: 401 });
});
