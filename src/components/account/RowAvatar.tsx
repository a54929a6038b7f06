import { useEffect, useState } from 'react';
import { Avatar } from './Avatar';

const REST_MS = 300;

interface RowAvatarProps {
  /** Of the record whose row it is: a list reuses a row's parts for the next one. */
  id: string | number;
  getUri: () => string | null | undefined;
  size: number;
}

/** A picture in a long list. A row that flies by asks for none: those would be thousands, and hold up the scrolling and the next page. */
export function RowAvatar({ id, getUri, size }: RowAvatarProps) {
  const [restedId, setRestedId] = useState<RowAvatarProps['id']>();
  useEffect(() => {
    const timer = setTimeout(() => setRestedId(id), REST_MS);
    return () => clearTimeout(timer);
  }, [id]);
  return <Avatar uri={restedId === id ? getUri() : undefined} size={size} />;
}
