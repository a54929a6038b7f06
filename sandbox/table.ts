import { string } from 'yup';
import { now } from './data/values';
import { digits, refuse } from './strict';

interface Row {
  id: number;
}

/** Records by their id. They are shared with other worlds, so a change puts a new one in the old one's place. */
export class Table<Record extends Row> {
  private rows: Map<number, Record>;

  /** `firstId` is for a table whose lower ids belong to something else. */
  constructor(
    records: readonly Record[] = [],
    private readonly firstId = 1,
  ) {
    this.rows = new Map(records.map((record) => [record.id, record]));
  }

  /** The newest first. */
  list(): Record[] {
    return [...this.rows.values()].reverse();
  }

  find(id: number | undefined): Record | undefined {
    return id === undefined ? undefined : this.rows.get(id);
  }

  get(id: number | string): Record {
    return this.rows.get(Number(id)) ?? refuse('Not found.', 404);
  }

  add(fields: Omit<Record, 'id' | 'created_at'>): Record {
    const id = Math.max(this.firstId - 1, ...this.rows.keys()) + 1;
    const record = { ...fields, id, created_at: now() } as unknown as Record;
    this.rows.set(id, record);
    return record;
  }

  change(id: number | string, fields: Partial<Record>): Record {
    const record = { ...this.get(id), ...fields };
    this.rows.set(record.id, record);
    return record;
  }

  remove(id: number | string): void {
    this.rows.delete(this.get(id).id);
  }
}

/** What every paged list takes. */
export const paging = { page: digits(), limit: digits(), search: string(), orderByField: string().oneOf(['created_at']), orderBy: string().oneOf(['desc']) };

/** The page that was asked for, in the form in which the back end sends every list. */
export function pageOf<Record>(records: readonly Record[], { page, limit }: { page?: string; limit?: string }) {
  const current = Number(page) || 1;
  const size = Number(limit) || 15;
  const last = Math.max(1, Math.ceil(records.length / size));
  const from = (current - 1) * size;
  const data = records.slice(from, from + size);
  return {
    data,
    current_page: current,
    last_page: last,
    per_page: size,
    total: records.length,
    from: data.length > 0 ? from + 1 : null,
    to: data.length > 0 ? from + data.length : null,
    next_page_url: current < last ? `{origin}/api/?page=${current + 1}` : null,
  };
}

/** The records with the text in one of the fields, in any case. */
export function matching<Record extends object>(records: readonly Record[], search: string | undefined, fields: readonly (keyof Record)[]) {
  const wanted = search?.trim().toLowerCase();
  if (!wanted) return records;
  return records.filter((record) =>
    fields.some((field) =>
      String(record[field] ?? '')
        .toLowerCase()
        .includes(wanted),
    ),
  );
}
