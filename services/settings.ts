import type { Form } from '../platform/files/form';
import { api, sendForm, type Answer } from './http/api';
import { path } from './http/path';
import type {
  MachineEquipmentBody,
  MachineEquipments,
  WorkExperiences,
} from './types/companyRecords';
import type { PaymentDueDate, PaymentDueDates, StoreDecorationProfile } from './types/settings';
import type { Id, Query } from './types/shared';

export const SETTINGS = {
  getJobExpList: (params?: Query): Answer<WorkExperiences> =>
    api.get('/seller/work-experience', { params }),
  postJobExp: (form: Form): Answer => sendForm('post', '/seller/work-experience', form),
  patchJobExp: (form: Form, id: Id): Answer =>
    sendForm('patch', path`/seller/work-experience/${id}`, form),
  deleteJobExp: (id: Id): Answer => api.delete(path`/seller/work-experience/${id}`),

  getMachineEquipmentList: (params?: Query): Answer<MachineEquipments> =>
    api.get('/seller/machine-equipment', { params }),
  postMachineEquipment: (body: MachineEquipmentBody): Answer =>
    api.post('/seller/machine-equipment', body),
  putMachineEquipment: (body: MachineEquipmentBody, id: Id): Answer =>
    api.put(path`/seller/machine-equipment/${id}`, body),
  deleteMachineEquipment: (id: Id): Answer => api.delete(path`/seller/machine-equipment/${id}`),

  getSettingBanner: (): Answer<StoreDecorationProfile> => api.get('/seller/setting/banner'),
  patchSettingBanner: (form: Form): Answer => sendForm('patch', '/seller/setting/banner', form),
  getPaymentDueDate: (): Answer<PaymentDueDates> => api.get('/seller/payment-due-date'),
  setPaymentDueDate: (body: Pick<PaymentDueDate, 'duration' | 'is_active'>): Answer =>
    api.patch('/seller/payment-due-date', body),
};
