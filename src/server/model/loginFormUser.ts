/** Splits `user@account` at the last "@", since the user name may be an e-mail address. */
export function splitLoginFormUser(loginFormUser: string): {
  accountName: string;
  userName: string;
} {
  const at = loginFormUser.lastIndexOf('@');
  return at < 0
    ? { accountName: '', userName: loginFormUser }
    : { accountName: loginFormUser.slice(at + 1), userName: loginFormUser.slice(0, at) };
}
