export interface PasswordChange {
  old_password: string;
  new_password: string;
  confirm_password: string;
}

export const passwordLength = 6;

/** The first thing that speaks against a change of password. Every character counts, blanks too. */
export function passwordFault(change: PasswordChange): 'empty' | 'different' | 'short' | undefined {
  if (Object.values(change).includes('')) return 'empty';
  if (change.new_password !== change.confirm_password) return 'different';
  return change.new_password.length < passwordLength ? 'short' : undefined;
}
