/*
 * Keeps a shop's invoice notes and serves their listing, adding, editing, removal and toggling.
 * Adding, editing and toggling end in switchNote, which sees to it that switching one note on
 * switches the others off. A new route that sets active has to go through it as well.
 */
import { Hono } from 'hono';
import { number, string } from 'yup';
import type { InvoiceNoteRecord } from '@/features/orders/types';
import { body } from '../strict';
import { Table } from '../table';
import { perShop, type Env, type Shop } from '../world';

const notesOf = perShop(
  (shop) =>
    new Table<InvoiceNoteRecord>(
      shop.size.orders === 0
        ? []
        : [
            { id: 1, title: 'Returns', content: '<p>Unworn pieces can be exchanged <b>within 7 days</b>.</p>', active: 1 },
            {
              id: 2,
              active: 0,
              title: 'Closed over the holidays, with orders going out again from the second week of January',
              content: '<p>We are back on 8 January &amp; wish you a good time.</p>',
            },
          ],
    ),
);

/** One note at most is on the invoices. */
function switchNote(shop: Shop, id: number, active: 0 | 1) {
  const notes = notesOf(shop);
  // All are switched off first, the wanted one included, and the next line switches that one on
  // again. Switching a note off leaves the others as they are, so a shop may have no active note.
  if (active) for (const note of notes.list()) notes.change(note.id, { active: 0 });
  return notes.change(id, { active });
}

/**
 * An edit is checked against the same rules as a new note, so it must send all three values.
 */
const values = { title: string().max(255).required(), content: string().required(), active: number<0 | 1>().oneOf([0, 1]).required() };

export const notes = new Hono<Env>()
  .get('/invoicenotes', (context) => context.json({ notes: notesOf(context.var.shop).list() }))
  .post('/invoicenotes', body(values), (context) => {
    const { shop } = context.var;
    const sent = context.req.valid('json');
    // The note has to be in the table before switchNote can change it by its id.
    return context.json({ success: true, note: switchNote(shop, notesOf(shop).add(sent).id, sent.active) });
  })
  .put('/invoicenotes/:id{[0-9]+}', body(values), (context) => {
    const { shop } = context.var;
    const sent = context.req.valid('json');
    return context.json({ success: true, note: switchNote(shop, notesOf(shop).change(context.req.param('id'), sent).id, sent.active) });
  })
  .delete('/invoicenotes/:id{[0-9]+}', (context) => {
    notesOf(context.var.shop).remove(context.req.param('id'));
    return context.json({ success: true });
  })
  .post('/invoicenotes/:id{[0-9]+}/toggle', (context) => {
    // The stored note supplies its numeric id, which switchNote takes, and the state to be
    // reversed.
    const { id, active } = notesOf(context.var.shop).get(context.req.param('id'));
    return context.json({ success: true, note: switchNote(context.var.shop, id, active ? 0 : 1) });
  });
