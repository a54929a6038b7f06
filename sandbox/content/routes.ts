/*
 * Stands in for the content service behind the blog and answers with the first articles, as many
 * as the limit asks for. Pictures are linked by id: an entry names one, and its address stands
 * among the assets of the same answer, leading to the sandbox's own bucket.
 */
import { Hono } from 'hono';
import { string } from 'yup';
import { daysAgo } from '../data/values';
import { digits, query } from '../strict';
import type { Env } from '../world';

/**
 * Newest first, as the only order allowed demands. One has no tag and one no picture, so the app
 * meets both gaps.
 */
const articles: [title: string, tag: string | undefined, picture: string | undefined][] = [
  ['Five ways to sell more this festive season', 'Sales', 'coral-dress'],
  ['How to take product pictures with your phone', 'Tips', 'teal-tote-bag'],
  ['Zavlo Terminal: know at once that you were paid', 'Product news', 'emerald-shirt'],
  ['Pricing your products right: a guide for small businesses that want to grow without losing their customers', 'Growth', undefined],
  ['Meet Kemi, who went from one market stall to four shops', undefined, 'sunset-ankara-fabric'],
  ['What your customers want to read in a text message', 'Marketing', 'sky-sandals'],
  ['Shipping outside Lagos', 'Tips', 'chocolate-duffel'],
];

/**
 * Each run of other characters becomes one dash: Shipping outside Lagos gives
 * shipping-outside-lagos.
 */
const slugOf = (title: string) => title.toLowerCase().replace(/\W+/g, '-');

/** The service that holds the maker's blog: entries only name their pictures, which come beside them. */
export const outside = new Hono<Env>().get(
  '/content/spaces/:space/environments/master/entries',
  query({
    content_type: string().oneOf(['blogPost']).required(),
    order: string().oneOf(['-sys.createdAt']).required(),
    limit: digits().required(),
    access_token: string().required(),
  }),
  (context) => {
    const chosen = articles.slice(0, Number(context.req.valid('query').limit));
    // The address is written out here, because ownAddress is not set up for this path and would
    // leave {origin} as it is.
    const { origin } = new URL(context.req.url);
    return context.json({
      items: chosen.map(([title, tag, picture], index) => ({
        sys: { id: `article-${index}`, createdAt: daysAgo(index * 9 + 2).toISOString() },
        fields: {
          title,
          slug: slugOf(title),
          tags: tag ? [tag] : undefined,
          featuredImage: picture && { sys: { type: 'Link', linkType: 'Asset', id: picture } },
        },
      })),
      includes: {
        Asset: chosen.flatMap(([, , picture]) =>
          picture ? [{ sys: { id: picture }, fields: { file: { url: `${origin}/bucket/blog/${picture}.jpg` } } }] : [],
        ),
      },
    });
  },
);
