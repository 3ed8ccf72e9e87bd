import { Id } from '@core/data/records';

/** By which the back-end knows the operators, and how their numbers begin. Two brands may be one operator. */
const operators: [operator_id: number, prefixes: string][] = [
  [11, '0831 0832 0833 08591 08598 0838 0836'],
  [11, '0879 0817 0818 0819 0877 0878 08590 08592 08593 08594 08595 08596 08597 08599'],
  [13, '0856 0857 0855 0814 0858 0815 0816'],
  [14, '0895 0896 0897 0898 0899 0894'],
  [15, '0881 0882 0883 0884 0885 0886 0887 0888 0889'],
  [16, '0821 0822 0812 0813 0811 0852 0823 0853 0851'],
];

export interface PhoneLookUp {
  /** The number as it is sent */
  number: string;
  operator_id: Id | undefined;
}

/** Nothing for a number that is too short. Its international form becomes the national one; nothing else is cleaned. */
export function findOperator(typed: string): PhoneLookUp | undefined {
  if (typed.length < 10) return undefined;
  const number = typed.replace(/^\+62(?=8)/, '0');
  const key = number.slice(0, 4);
  const [operator_id] =
    operators.find(([, prefixes]) => prefixes.split(' ').some((prefix) => prefix.includes(key))) ?? [];
  return { number, operator_id };
}
