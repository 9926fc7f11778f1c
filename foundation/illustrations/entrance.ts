// What shows before the sign-in. Apart from the other pictures: the first start loads these alone.

export { default as ImageSuccess } from '../../src/assets/illustrations/img-success.png';
export { default as emailRegisterModal } from '../../src/assets/illustrations/email-register-modal.png';
export { default as forgotPasswordModalIlustration } from '../../src/assets/illustrations/forgot-password-modal.png';
