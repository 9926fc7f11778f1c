export { FormJobExp } from './experience/ExperienceFormScreen';
export { JobExp } from './experience/ExperiencesScreen';
export { FormToolsAndMachinery } from './machines/MachineFormScreen';
export { Machinery } from './machines/MachinesScreen';
export { CompanyShareHolder } from './shareholders/ShareholdersScreen';
export { FormCompanyShareHolder } from './shareholders/ShareholderFormScreen';
export { FormCompanySdm } from './staff/StaffFormScreen';
export { CompanySdm } from './staff/StaffScreen';
