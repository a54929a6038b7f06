import { validator } from 'hono/validator';
import { mixed, object, string, type ObjectShape } from 'yup';

/** The real back end understands a request, but doesn't do it: a wrong password, a name that is taken. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly status: 400 | 401 | 403 | 404 | 422,
    readonly errors?: Record<string, string[]>,
  ) {
    super(message);
  }
}

export function refuse(message: string, status: Refusal['status'] = 422, errors?: Refusal['errors']): never {
  throw new Refusal(message, status, errors);
}
export const refuseField = (field: string, message: string) => refuse('The given data was invalid.', 422, { [field]: [message] });

function fits<Shape extends ObjectShape>(shape: Shape) {
  const schema = object(shape).noUnknown().strict();
  return (sent: unknown) => schema.validateSync(sent, { abortEarly: false });
}

/** What a request may carry, to the letter. A route without one of them takes nothing of that kind. */
export const body = <Shape extends ObjectShape>(shape: Shape) => validator('json', fits(shape));
export const query = <Shape extends ObjectShape>(shape: Shape) => validator('query', fits(shape));
export const form = <Shape extends ObjectShape>(shape: Shape) => validator('form', fits(shape));

/** A number in an address. Empty when the app knows none; "undefined" is a fault. */
export const digits = () => string().matches(/^\d*$/, '${path} must be a number');
export const day = () => string().matches(/^\d{4}-\d\d-\d\d$/, { message: '${path} must be a day such as 2024-03-05', excludeEmptyString: true });
/** A text that may be empty, but not missing. */
export const text = () => string().defined();
/** A number, or the text in which a form or a record holds it. */
export const amount = () =>
  mixed<number | string>().test(
    'amount',
    '${path} must be an amount',
    (value) => value === undefined || value === null || (value !== '' && Number.isFinite(Number(value))),
  );
