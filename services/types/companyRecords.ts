import type { Paginator } from '../http/reply';
import type { Verified } from './shared';

// What the seller keeps about the company. The marketplace's admins verify most of it.

export type ShareholderBody = {
  name?: string;
  percentage?: number;
  /** 1 a person, else a business entity. */
  type?: number;
  /** 1 local, else foreign. */
  citizenship?: number;
};
export type Shareholder = Verified<ShareholderBody>;
export type Shareholders = { shareholders?: Shareholder[]; paginator?: Paginator };

export type HumanResource = Verified<{
  name: string;
  /** 1 expert, 2 skilled, 3 administration. */
  type: number;
  field: string;
  experience: number;
  /** Host and path of the file, without a scheme. */
  resume: string;
}>;
export type HumanResources = { human_resources?: HumanResource[]; paginator?: Paginator };

export type WorkExperience = Verified<{
  job_name: string;
  employer: string;
  job_value: number;
  year: number | string;
  /** Host and path of the file, without a scheme. */
  evidence: string;
}>;
export type WorkExperiences = { work_experiences?: WorkExperience[]; paginator?: Paginator };

export type MachineEquipmentBody = {
  machinery_name?: string;
  amount?: number;
  production_year?: string;
};
export type MachineEquipment = Verified<
  Omit<MachineEquipmentBody, 'production_year'> & { production_year: string | number }
>;
export type MachineEquipments = { machine_equipments?: MachineEquipment[]; paginator?: Paginator };

export type CapitalBody = { authorized_capital?: number; issued_capital?: number };
export type CompanyCapital = Verified<CapitalBody>;

export type BalanceSheetBody = {
  year?: string;
  asset?: number;
  liability?: number;
  equity?: number;
  net_turnover?: number;
};
export type BalanceSheet = Verified<Omit<BalanceSheetBody, 'year'> & { year: string | number }>;
export type BalanceSheets = { balance_sheets?: BalanceSheet[]; paginator?: Paginator };

export type AnnualTax = Verified<{
  year: string | number;
  tax_number: string;
  /** Host and path of the file, without a scheme. */
  attachment: string;
}>;
export type AnnualTaxes = { annual_taxes?: AnnualTax[]; paginator?: Paginator };
