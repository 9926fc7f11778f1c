/*
 * Makes the company's records for the seller's account: people, work, machines, balance and taxes,
 * and its capital. A trade serves as a switch here: its content isn't read, its presence alone
 * decides between the filled lists and empty ones. The entries differ in their approval status,
 * and one of them carries an update that still waits, built by changing(), which keeps the stored
 * values at the top and puts old and new ones under changes.
 */
import { drawn } from '../files.ts';
import type { Trade } from './account.types.ts';
import type {
  AnnualTax,
  ApprovalStatus,
  BalanceSheet,
  CompanyCapital,
  HumanResource,
  MachineEquipment,
  Shareholder,
  WorkExperience,
} from './types.ts';

/** What the seller keeps about the company, by the names that the lists have in their answers. */
export type Registers = {
  shareholders: Shareholder[];
  human_resources: HumanResource[];
  work_experiences: WorkExperience[];
  machine_equipments: MachineEquipment[];
  balance_sheets: BalanceSheet[];
  annual_taxes: AnnualTax[];
};

/**
 * The status of entries without anything open. An entry from changing() has 1 instead.
 */
const APPROVED = 2;

/** An update that the admins haven't seen yet, beside the stored values. */
const changing = <Values extends object>(old_data: Values, changed: Partial<Values>) => ({
  ...old_data,
  approval_status: 1 as ApprovalStatus,
  changes: {
    action: 'update' as const,
    desc: 'Diubah',
    old_data,
    new_data: { ...old_data, ...changed },
  },
});

/** Name, kind, field and years: more than one page of them. */
const STAFF: [string, number, string, number][] = [
  ['Rina Kusuma', 1, 'Teknik Sipil', 12],
  ['Agus Wijaya', 2, 'Instalasi Listrik', 7],
  ['Dewi Lestari', 3, 'Keuangan', 5],
  ['Hendra Gunawan', 1, 'Arsitektur', 15],
  ['Maya Sari', 3, 'Administrasi Umum', 3],
  ['Joko Prasetyo', 2, 'Pengelasan', 9],
  ['Fitri Handayani', 3, 'Perpajakan', 6],
  ['Bambang Setiawan', 2, 'Perakitan Mebel', 11],
  ['Lina Marlina', 1, 'Desain Interior', 8],
  ['Rudi Hartono', 2, 'Logistik', 4],
  ['Yuni Astuti', 3, 'Layanan Pelanggan', 2],
  ['Eko Nugroho', 1, 'Teknik Mesin', 10],
  ['Putri Ayu', 3, 'Pengadaan', 1],
];

/**
 * Shared by all calls, so it must be cloned before it is handed out. Otherwise an entry added for
 * one new account would show up in the next one's lists.
 */
const NONE: Registers = {
  shareholders: [],
  human_resources: [],
  work_experiences: [],
  machine_equipments: [],
  balance_sheets: [],
  annual_taxes: [],
};

/**
 * Both branches give objects of their own, which the caller may change. Among the staff, every
 * sixth entry from the fifth on gets status 3 instead of APPROVED: with thirteen people that is
 * staff-5 and staff-11.
 */
export function registers(trade?: Trade): Registers {
  if (!trade) return structuredClone(NONE);
  const budi = { name: 'Budi Santoso', percentage: 60, type: 1, citizenship: 1 };
  // Goes through changing() with a percentage of 30. The entry still shows 25 and status 1, while
  // changes.old_data has 25 and changes.new_data has 30 with the other values unchanged.
  const mitra = { name: 'Mitra Sejahtera', percentage: 25, type: 2, citizenship: 1 };
  // The sums have to balance: 310 million of liability and 540 million of equity make the 850
  // million of assets.
  const sheet = { year: '2024', asset: 850_000_000, liability: 310_000_000, equity: 540_000_000 };
  const tax = { year: '2024', tax_number: '0123456789', attachment: drawn('spt-2024.pdf') };
  return {
    shareholders: [
      { _id: 'shareholder-budi', ...budi, approval_status: APPROVED },
      { _id: 'shareholder-mitra', ...changing(mitra, { percentage: 30 }) },
    ],
    human_resources: STAFF.map(([name, type, field, experience], index) => ({
      _id: `staff-${index + 1}`,
      name,
      type,
      field,
      experience,
      resume: drawn(`cv-${index + 1}.pdf`),
      approval_status: index % 6 === 4 ? 3 : APPROVED,
    })),
    work_experiences: [
      {
        _id: 'job-1',
        job_name: 'Pengadaan Meja Sekolah',
        employer: 'Dinas Pendidikan',
        job_value: 425_000_000,
        year: 2023,
        evidence: drawn('kontrak-meja-sekolah.pdf'),
        approval_status: 1,
      },
    ],
    machine_equipments: [
      {
        _id: 'machine-1',
        machinery_name: 'Mesin Potong Kayu',
        amount: 3,
        production_year: '2019',
        approval_status: 1,
      },
    ],
    balance_sheets: [
      {
        _id: 'balance-2024',
        ...sheet,
        net_turnover: 1_250_000_000,
        approval_status: APPROVED,
      },
    ],
    annual_taxes: [{ _id: 'tax-2024', ...tax, approval_status: APPROVED }],
  };
}

/**
 * Without a trade the fields are missing altogether, not zero. The issued capital is half of the
 * authorized one and should not exceed it.
 */
export const capital = (trade?: Trade): CompanyCapital =>
  trade
    ? { authorized_capital: 500_000_000, issued_capital: 250_000_000, approval_status: APPROVED }
    : {};
