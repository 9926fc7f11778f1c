export { FormToolsAndMachinery } from './machines/MachineFormScreen';
export { Machinery } from './machines/MachinesScreen';
export { CompanyShareHolder } from './shareholders/ShareholdersScreen';
export { FormCompanyShareHolder } from './shareholders/ShareholderFormScreen';
