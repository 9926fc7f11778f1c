import { config, type ConfigKey } from '../../platform/app/config';
import questions from './texts/questions.json';

type Question = {
  title: string;
  /** "point" shows what e-Faktur does and can't do, in place of a description. */
  type?: 'point';
  description?: string;
  /** An article that says more. */
  link?: string;
};

type Written = Omit<Question, 'link'> & { article?: ConfigKey };

/** "Pelajari Lebih Lanjut" */
export const QNA: readonly Question[] = (questions as Written[]).map(
  ({ article, ...question }) => ({
    ...question,
    link: article && config(article),
  }),
);
