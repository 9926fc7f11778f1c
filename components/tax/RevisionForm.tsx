/*
 * Lays out the fields that a revision may change, followed by a hint to cancel the invoice for
 * anything else. It keeps no values: `bind` supplies each field's props, and edits go back through
 * them.
 */
import { View } from 'react-native';
import { VornaAlert } from '../../kit';
import { FormMain } from '../fields/FormMain';
import { ListField } from '../fields/ListField';
import { trxType } from './revisedFields';
import type { useTaxRevision } from './useTaxRevision';

/**
 * Derived from what the hook returns, by a type-only import, so a change to `bind` shows up here
 * when compiling.
 */
type RevisionFormProps = Pick<ReturnType<typeof useTaxRevision>, 'bind'>;

export function RevisionForm({ bind }: RevisionFormProps) {
  // Taken apart because ListField wants an option object where the form holds a bare code; no code
  // gives null.
  const { ref, label = '', value: code, message, onSelectChange } = bind('transaction_code');
  return (
    <View style={{ gap: 16 }}>
      <FormMain {...bind('npwp_seller_name')} />
      <FormMain {...bind('npwp_seller_address')} textarea />
      <FormMain {...bind('npwp_buyer_name')} />
      <FormMain {...bind('npwp_buyer_address')} textarea />
      <FormMain {...bind('signer')} />
      <ListField
        ref={ref}
        title={label}
        options={trxType}
        value={code ? { label: code, value: code } : null}
        onChange={({ value }) => onSelectChange(String(value))}
        message={message}
      />
      <FormMain {...bind('tarif_ppn')} disabled={false} />
      <FormMain {...bind('reference')} disabled={false} />
      <VornaAlert
        variant="info"
        description="Untuk perubahan data selain yang tersedia disini, silakan melakukan pembatalan faktur."
      />
    </View>
  );
}
