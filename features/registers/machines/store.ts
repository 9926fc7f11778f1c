/*
 * Defines the store of the machine list and binds its load, add, change and remove actions to the
 * calls of `SETTINGS`. The list screen and the form share this one register, the form for saving
 * and the screen for showing.
 */
import {
  approvalListActions,
  EMPTY_APPROVAL_LIST,
  type ApprovalList,
} from '../../../core/state/approvalList';
import { createRegister, writeActions } from '../../../core/state/register';
import { SETTINGS } from '../../../services/settings';
import type {
  MachineEquipment,
  MachineEquipmentBody,
  MachineEquipments,
} from '../../../services/types/companyRecords';

type MachineState = ApprovalList<'listMachine', MachineEquipment>;

declare module '../../../core/state/appState' {
  interface AppState {
    machine: MachineState;
  }
}

/**
 * `isPulldown` is the flag that `pulls` names below; the two names must stay the same.
 */
const initial: MachineState = { ...EMPTY_APPROVAL_LIST, isPulldown: false };

export const machines = createRegister({
  initial,
  slice: (state) => state.machine,
  field: 'listMachine',
  list: {
    actions: approvalListActions<MachineEquipments>()('GET_MACHINE_LIST'),
    call: SETTINGS.getMachineEquipmentList,
    // The rows sit under their own key in the reply, so each register says where to find them.
    rows: (data) => data.machine_equipments,
    pulls: { flag: 'isPulldown' },
  },
  create: {
    actions: writeActions('POST_MACHINE'),
    call: (body: MachineEquipmentBody) => SETTINGS.postMachineEquipment(body),
  },
  update: { actions: writeActions('PUT_MACHINE'), call: SETTINGS.putMachineEquipment },
  remove: { actions: writeActions('DELETE_MACHINE'), call: SETTINGS.deleteMachineEquipment },
});
