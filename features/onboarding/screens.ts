export { DocumentView } from './DocumentViewScreen';
export { CompleteOnboarding } from './CompleteOnboardingScreen';
export { CompleteProfile } from './CompleteProfileScreen';
export { FinishComplete } from './FinishCompleteScreen';
export { LoadingSubmit } from './LoadingSubmitScreen';
