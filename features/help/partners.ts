/*
 * Turns the build's partner settings into the list of services that the legal help screen shows.
 * The settings give names, companies and addresses, while the wording, pictures and benefits are
 * fixed here. A partner that isn't set leaves no gap: its service is simply absent from SERVICES.
 */
import {
  EasybizIlustration,
  JustikaIlustration,
  LegalIntelligentAssistantIlustration,
} from '../../foundation/illustrations';
import { besideApi, config } from '../../platform/app/config';

/** Who offers a service, as the build's settings say. */
type Partner = { name: string; company: string; url: string };

/**
 * The position decides the role, so the order in the setting matters: one entry alone fills the
 * chatbot and leaves the other two undefined. A null can hold a place that is to stay empty. Text
 * that isn't valid JSON throws while the module loads, and the cast checks nothing at run time.
 */
const [chatbot, licensing, lawyers] = JSON.parse(config('LEGAL_PARTNERS') || '[]') as Partner[];

export type Service = {
  title: string;
  company: string;
  url: string;
  picture: typeof JustikaIlustration;
  description: string;
  button: string;
  /**
   * Exactly three, which the compiler enforces; the card uses each text as a key, so they must
   * differ within a service.
   */
  benefits: readonly [string, string, string];
};

/**
 * Gives a list of one or none, so that spreading it below adds a service or nothing. The
 * describing function runs only for a partner that is set and may therefore read its name freely.
 */
const offeredBy = (
  partner: Partner | undefined,
  describe: (partner: Partner) => Omit<Service, 'company' | 'url'>,
): Service[] =>
  partner ? [{ ...describe(partner), company: partner.company, url: besideApi(partner.url) }] : [];

/** The legal help of outside partners. */
export const SERVICES: readonly Service[] = [
  ...offeredBy(chatbot, ({ name, company }) => ({
    title: 'Tanya Jawab Hukum UMKM',
    picture: LegalIntelligentAssistantIlustration,
    description: `Jadilah UMKM yang melek hukum dan dapatkan jawaban atas pertanyaan hukum Anda bersama ${name}, chatbot asisten hukum dari ${company}.`,
    button: `Tanya ${name} Sekarang`,
    benefits: [
      'Chatbot hukum pertama di Indonesia dengan respons instant untuk pertanyaan umum seputar hukum',
      'GRATIS. Tidak dipungut biaya.',
      'Mendukung eskalasi ke penasehat hukum terpercaya jika dibutuhkan',
    ],
  })),
  ...offeredBy(licensing, () => ({
    title: 'Pengurusan Izin Usaha UMKM',
    picture: EasybizIlustration,
    description:
      'Buat atau perbarui izin usaha dengan cepat, aman dan terjangkau untuk meningkatkan peluang transaksi bisnis Anda dengan BUMN di Vorna UMKM.',
    button: 'Ajukan Sekarang',
    benefits: [
      'Proses cepat, lengkap dan transparan',
      'Mendukung berbagai kelas usaha termasuk PT, CV maupun IUMK',
      'All-in-one service dengan menyediakan layanan virtual office sesuai kebutuhan',
    ],
  })),
  ...offeredBy(lawyers, () => ({
    title: 'Jasa Konsultasi Hukum UMKM',
    picture: JustikaIlustration,
    description:
      'Dapatkan layanan hukum terpercaya dari mitra advokat yang kredibel, dengan harga yang terukur dan transparan.',
    button: 'Chat Sekarang',
    benefits: [
      'Konsultasi langsung dengan puluhan advokat berpengalaman di bidang bisnis',
      'Pemberian saran langkah hukum sesuai kebutuhan bisnis Anda',
      'Biaya layanan terjangkau dan transparan, mulai dari Rp30.000 untuk 30 menit',
    ],
  })),
];
