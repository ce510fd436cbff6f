import {
  AssertionError,
  assertIsDefined,
  assertIsNotEmptyArray,
  assertKeys,
  assertTruthy,
  assertUnreachable,
  BaseError,
  SharedAppError,
  SharedAppErrorCode,
} from './errors';

describe('errors', () => {
  it.each([
    [new BaseError('Lost', 'E1'), 'Error (E1): Lost'],
    [new BaseError('Lost', 0), 'Error: Lost'],
    [new BaseError('Lost', ''), 'Error: Lost'],
    [new AssertionError('Lost'), 'AssertionError: Lost'],
  ])('are written with their code when they have one', (error, text) => {
    expect(String(error)).toBe(text);
  });

  it('are told apart by their class', () => {
    const error = new SharedAppError('Lost', SharedAppErrorCode.UNABLE_TO_FETCH_CONSENTS, 'cause');
    expect(error).toBeInstanceOf(SharedAppError);
    expect(error).toBeInstanceOf(BaseError);
    expect(new BaseError('Lost')).not.toBeInstanceOf(SharedAppError);
    expect(error).toMatchObject({ code: 'UNABLE_TO_FETCH_CONSENTS', origin: 'cause' });
  });
});

describe('assertions', () => {
  it.each([0, '', false])('take %j for defined but not for truthy', (value) => {
    expect(() => assertIsDefined(value)).not.toThrow();
    expect(() => assertTruthy(value, '')).toThrow(new AssertionError('Not a truthy value'));
  });

  it('name what is missing, never what a record holds', () => {
    expect(() => assertIsDefined(null)).toThrow(
      "Expected 'value' to be defined, but received null",
    );
    expect(() => assertIsNotEmptyArray([])).toThrow(
      "Expected 'value' to be defined, but received ",
    );
    const record: { pin: string; name?: string } = { pin: '1234' };
    expect(() => assertKeys(record, ['pin', 'name'])).toThrow("'name' is not defined");
    expect(() => assertUnreachable(record as never)).toThrow('Unexpected value: {pin}');
    expect(() => assertUnreachable(record as never, '')).toThrow(new AssertionError(''));
  });
});
