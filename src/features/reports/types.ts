type Amount = number | string | null;

/** A day, a week or a month of a chart. */
interface ChartPoint {
  index?: number;
  value?: Amount;
  dateLabel?: string;
}
interface SalesChannelShare {
  channel?: string;
  channel_label?: string;
  value?: Amount;
  value_label?: string;
  color?: string;
}
interface RankedRow {
  id?: number | string;
  label?: string | null;
  value?: Amount;
}

interface Content {
  /** `data` holds the rows of a ranked list. */
  summary?: { title?: string; value?: Amount; progress?: number; progress_text?: string; data?: RankedRow[] };
  chart?: {
    current_period?: { data?: ChartPoint[] };
    /** `range` has its two ends. */
    previous_period?: { range?: string[]; data?: ChartPoint[] };
    total_amount?: Amount;
    data?: SalesChannelShare[];
  };
}

/** One report: which parts it has depends on what it is shown as. */
export interface AnalyticsDataset {
  /** The period that the back end counted, such as "2026-05-09 23:00". */
  range?: { from?: string; to?: string };
  /** Some ranked lists come without a summary. */
  data?: Content | { title?: string; data?: RankedRow[] }[];
}
