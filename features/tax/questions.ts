import { config, type ConfigKey } from '../../platform/app/config';
import questions from './texts/questions.json';

type Written = {
  title: string;
  /** "point" shows what e-Faktur does and can't do, in place of a description. */
  type?: 'point';
  description?: string;
  /** The setting with the address of an article that says more. */
  article?: ConfigKey;
};

/** "Pelajari Lebih Lanjut" */
export const QNA = (questions as Written[]).map(({ article, ...question }) => ({
  ...question,
  link: article && config(article),
}));
