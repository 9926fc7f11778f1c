import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getCachedData, VAR_STORAGE } from '../../../foundation/deviceStorage';

/** The seller's account at the signing service, which the e-sign screens keep on the device. */
type EsignRecord = { status?: boolean; data?: unknown };

export function useEsignRecord(): EsignRecord {
  const isFocused = useIsFocused();
  const [record, setRecord] = useState<EsignRecord>({});
  useEffect(() => {
    if (!isFocused) return;
    void getCachedData({
      key: VAR_STORAGE.ESIGN,
      onSuccess: (text) => setRecord(JSON.parse(text) ?? {}),
    });
  }, [isFocused]);
  return record;
}
