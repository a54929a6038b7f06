/*
 * Checks an uploaded picture in two stages, first the form and then the JSON inside its field, and
 * stores it in the world's bucket.
 */
import type { Context } from 'hono';
import { object, string } from 'yup';
import { keepPicture } from './bucket';
import { form } from './strict';
import type { Env } from './world';

/** A multipart upload carries the picture as JSON text in a field of its own. */
export const upload = (field: string) => form({ [field]: string().required(), type: string().oneOf(['create', 'edit']).required() });
/**
 * The route must run upload with the same field first. The cast is needed because this Context
 * type doesn't know of that check.
 */
export function keepUpload(context: Context<Env>, field: string) {
  const sent = context.req.valid('form' as never) as Record<string, string>;
  const { name, data } = object({
    name: string()
      .matches(/^\w+\.(jpe?g|png)$/)
      .required(),
    data: string().required(),
  })
    .noUnknown()
    .strict()
    .validateSync(JSON.parse(sent[field] ?? ''));
  return keepPicture(context.var.world, field, name, data).path;
}
