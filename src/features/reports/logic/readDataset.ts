/*
 * Turns a report's loosely typed answer into the plain values that cards, bar charts, pies and
 * ranked lists show. Each reader picks its own part of the answer and replaces what is missing or
 * of the wrong kind, so that what draws it needs no checks of its own. Amounts that are drawn as
 * bars or shares are kept from going below zero.
 */
import { idOf, isRecord, reader, recordsOf, textOf } from '@/utils/answer';
import { amountOf, hasAmount } from '@/utils/money';

/**
 * Gives an empty object for anything that is no record, so that taking fields out of it can't
 * throw.
 */
const fieldsOf = (value: unknown) => (isRecord(value) ? value : {});

export interface Point {
  index: number;
  value: number;
  label: string;
}
/**
 * A point without a usable index takes its place in the list, counted from 1. A value of -5
 * becomes 0, as a bar can't hang below the floor.
 */
const pointsOf = (period: unknown): Point[] =>
  recordsOf(fieldsOf(period).data).map(({ index, value, dateLabel }, place) => ({
    index: hasAmount(index) ? amountOf(index) : place + 1,
    value: Math.max(0, amountOf(value)),
    label: textOf(dateLabel),
  }));

/** What a report's card shows. */
export const readSummary = reader(({ summary }) => {
  const { title, value, progress, progress_text } = fieldsOf(summary);
  return { title: textOf(title), value: textOf(value), isFalling: amountOf(progress) < 0, change: textOf(progress_text) };
});

/** The bars of a report, for its period and for the one before. */
export const readBars = reader((chart) => {
  const { range, data } = fieldsOf(chart.previous_period);
  const [from, to] = Array.isArray(range) ? range.map(textOf) : [];
  // One end is enough for a range; with neither there is none.
  return { current: pointsOf(chart.current_period), previous: pointsOf({ data }), previousRange: from || to ? { from, to } : undefined };
});

export const readChannels = reader((chart) => ({
  total: amountOf(chart.total_amount),
  shares: recordsOf(chart.data).map(({ channel, channel_label, value, value_label, color }) => ({
    channel: textOf(channel),
    name: textOf(channel_label),
    value: Math.max(0, amountOf(value)),
    shownValue: textOf(value_label),
    color: textOf(color) || undefined,
  })),
}));
export type Share = ReturnType<typeof readChannels>['shares'][number];

/** A ranked list stands in the summary, or without one it is the first of several. */
export function readRanking(data: unknown) {
  const { title, data: rows } = isRecord(data) && isRecord(data.summary) ? data.summary : fieldsOf(recordsOf(data)[0]);
  return { title: textOf(title), rows: recordsOf(rows).map(({ id, label, value }) => ({ id: idOf(id), label: textOf(label), value: textOf(value) })) };
}
