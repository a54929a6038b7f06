/*
 * Lists countries with their states, and tells or changes where a user works. The order of the
 * user's `locations` holds the state: the first is the current one.
 */
import { Hono } from 'hono';
import { countries } from '@/constants/countries';
import { places } from '../data/names';
import { refuse } from '../strict';
import type { Env } from '../world';

const states: Record<string, readonly string[]> = { Nigeria: [...new Set(places.map(({ state }) => state))].sort(), Ghana: ['Ashanti', 'Greater Accra'] };

/**
 * A country without an entry in `states` gets an empty list, not an error.
 */
export const open = new Hono<Env>()
  .get('/country/all', (context) => context.json(countries.map(({ name }) => ({ name }))))
  .get('/country/states/:country', (context) => context.json(states[context.req.param('country')] ?? []));

export const routes = new Hono<Env>()
  .get('/locations/users/info', (context) => {
    const { locations } = context.var.user;
    return context.json({ data: { assigned_locations: locations, logged_in_location: locations[0] } });
  })
  .patch('/locations/:id{[0-9]+}/switch', (context) => {
    const { user } = context.var;
    const chosen = user.locations.find(({ id }) => id === Number(context.req.param('id'))) ?? refuse('You do not work at this location.', 403);
    // Moves the chosen location to the front and keeps the order of the others: A, B, C becomes B,
    // A, C.
    user.locations = [chosen, ...user.locations.filter((location) => location !== chosen)];
    return context.json({ success: true });
  });
