import { useCallback, useEffect, useState } from 'react';
import { updates, type UpdatePackage } from '@/platform/outside/updates';
import { isRecord } from '@/utils/answer';
import { reportChecked, reportCheckFailed } from './events';

export interface UpdateNote {
  title?: string;
  description?: string;
}
interface OTAUpdateDescription {
  data: UpdateNote[];
  silent: boolean;
}

/** How long a mandatory update waits before it asks for itself. */
const PROMPT_MS = 10_000;

/** What the update's maker has written about it; nothing when it isn't written as agreed. */
function readDescription(text: string): OTAUpdateDescription | undefined {
  try {
    const read: unknown = JSON.parse(text);
    return isRecord(read) ? { data: Array.isArray(read.data) ? read.data.filter(isRecord) : [], silent: read.silent === true } : undefined;
  } catch {
    return undefined;
  }
}

/** Looks for an update once; what it gives is for `OTAUpdateCard`. */
export function useCheckForUpdate() {
  const [show, setShow] = useState(false);
  const [showModal, setShowModal] = useState(false);
  const [update, setUpdate] = useState<UpdatePackage | null>(null);
  const [descriptionArray, setDescriptionArray] = useState<UpdateNote[]>([]);

  const take = useCallback((found: UpdatePackage) => {
    setUpdate(found);
    const description = readDescription(found.description);
    if (description) {
      setDescriptionArray(description.data);
      if (description.silent && found.isMandatory) void updates.sync();
      else
        setTimeout(() => {
          if (found.isMandatory) setShowModal(true);
        }, PROMPT_MS);
    }
    if (!description?.silent) setShow(true);
  }, []);

  useEffect(() => {
    updates
      .check()
      .then((found) => {
        reportChecked();
        if (found) take(found);
      })
      .catch(reportCheckFailed);
  }, [take]);

  return { show, setShow, showModal, setShowModal, update, setUpdate, descriptionArray, setDescriptionArray };
}

/** Only tells whether there is an update; `checkForUpdate` looks once more. Nothing uses it so far. */
export function useQuickCheckForUpdate() {
  const [updateExists, setUpdateExists] = useState(false);
  const checkForUpdate = useCallback(() => {
    updates.check().then(
      (found) => {
        if (found) setUpdateExists(true);
      },
      () => {},
    );
  }, []);
  useEffect(checkForUpdate, [checkForUpdate]);
  return { checkForUpdate, updateExists };
}
