/*
 * Carries a DNS record between the back end's field names and the form's, and holds the form's
 * rules.
 */
import { object, string } from 'yup';
import { reader, textOf } from '@/utils/answer';
import type { DnsRecordRequest } from '../types';

export interface DnsValues {
  type: string;
  host: string;
  value: string;
  ttl: string;
}

export const readDnsRecord = reader((record) => ({
  id: textOf(record.host_id),
  type: textOf(record.type),
  host: textOf(record.name),
  value: textOf(record.address),
  ttl: textOf(record.ttl),
}));

/** The back end keeps the time by itself: there is nothing else to choose. */
export const ttlForSelect = [{ label: 'Automatic', value: '14400' }];

export const dnsSchema = object({
  type: string().label('Record Type').required(),
  host: string().label('Host').required(),
  value: string().label('Value').required(),
  ttl: string().label('TTL').required(),
});

/**
 * The id that readDnsRecord also reads is dropped: the form holds just what dnsRequest sends.
 */
export function dnsValues(record: unknown): DnsValues {
  const { type, host, value, ttl } = readDnsRecord(record);
  return { type, host, value, ttl };
}

/**
 * The host is read from `name` but goes out as `host_name`; the value is `address` both ways.
 */
export const dnsRequest = ({ type, host, value, ttl }: DnsValues): DnsRecordRequest => ({ type, address: value, host_name: host, ttl });
