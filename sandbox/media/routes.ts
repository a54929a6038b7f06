/*
 * Takes pictures as base64 text, keeps them under `uploads` or `temp`, and drops them by name.
 */
import { Hono } from 'hono';
import { string } from 'yup';
import { dropPicture, keepPicture } from '../bucket';
import { body, refuse } from '../strict';
import type { Env } from '../world';

/**
 * A `data:image/png;base64,` prefix fails the pattern, because colon, semicolon and comma aren't
 * in it.
 */
const picture = {
  name: string().required(),
  image: string()
    .matches(/^[\w+/]+=*$/, 'image must be bare base64')
    .required(),
};

export const routes = new Hono<Env>()
  .post('/media/upload', body(picture), (context) => {
    const { name, image } = context.req.valid('json');
    return context.json({ success: true, image: keepPicture(context.var.world, 'uploads', name, image) });
  })
  .post('/media/upload/temp', body(picture), (context) => {
    const { name, image } = context.req.valid('json');
    return context.json({ success: true, image: keepPicture(context.var.world, 'temp', name, image) });
  })
  .delete('/media/:name{.+}', (context) => {
    // The route's `.+` also matches slashes, so a name may include a folder, as in `temp/bag.jpg`.
    if (!dropPicture(context.var.world, context.req.param('name'))) refuse('Not found.', 404);
    return context.json({ success: true });
  });
