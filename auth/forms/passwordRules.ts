/** Tells iOS what the passwords that it suggests must hold. It can't read the closing bracket, backslash and slash. */
export const passwordRules =
  'minlength: 8; required: lower; required: upper; required: digit; required: [-!"#$%&\'()*,.:;<>?@[^_`{|}~];';
