/*
 * Shows what stands above the lists of loans: two summary cards, one filled and one loading, and
 * the header with its filters. The filters are fixed, since their change handlers are noop. Two
 * buttons open the notices, which share one state and close through the same function.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ButtonMain } from '../../../components/basic';
import {
  HeaderLoanAvailable,
  ModalPOApproved,
  ModalWhitelistSubmit,
} from '../../../components/featureModal';
import { CardSummaryLoan } from '../../../components/form';
import { noop } from '../../../foundation/values';
import { Group } from '../Group';

/**
 * One buyer with a long name, to show how the filter copes with it.
 */
const BUYERS = [{ buyer_id: '1', buyer_name: 'Dinas Pendidikan Kabupaten Kepulauan Seribu' }];

export function LoanLists() {
  // Undefined at first and after closing. Each notice compares it with its own word, so at most
  // one is visible: 'approved' shows ModalPOApproved, 'sent' shows ModalWhitelistSubmit.
  const [open, setOpen] = useState<'approved' | 'sent'>();
  const close = () => setOpen(undefined);
  return (
    <Group title="Above the lists of loans">
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <CardSummaryLoan title="Belum Dibayar" price={12_345_678_901} invoice={1500} />
        <CardSummaryLoan title="Jatuh Tempo" isLoading />
      </View>
      <HeaderLoanAvailable
        tab="po_financing"
        sort={null}
        status={null}
        buyers={BUYERS}
        isShariaLoan={false}
        onSortChange={noop}
        onStatusChange={noop}
        onBuyersChange={noop}
        onShariaLoanChange={noop}
      />
      <ButtonMain inverse title="ModalPOApproved" onPress={() => setOpen('approved')} />
      <ButtonMain inverse title="ModalWhitelistSubmit" onPress={() => setOpen('sent')} />
      <ModalPOApproved visible={open === 'approved'} page="PO Financing" onPress={close} />
      <ModalWhitelistSubmit visible={open === 'sent'} onClose={close} />
    </Group>
  );
}
