/*
 * Registers the font files on native under the family names that the text presets use. The common
 * faces load first and hold up the caller; the rest start afterwards in the background. Failures
 * are swallowed in both steps, so a missing font doesn't keep the app from starting.
 */
import { OpenSans_300Light } from '@expo-google-fonts/open-sans/300Light';
import { OpenSans_400Regular } from '@expo-google-fonts/open-sans/400Regular';
import { OpenSans_400Regular_Italic } from '@expo-google-fonts/open-sans/400Regular_Italic';
import { OpenSans_500Medium } from '@expo-google-fonts/open-sans/500Medium';
import { OpenSans_600SemiBold } from '@expo-google-fonts/open-sans/600SemiBold';
import { OpenSans_700Bold } from '@expo-google-fonts/open-sans/700Bold';
import { OpenSans_800ExtraBold } from '@expo-google-fonts/open-sans/800ExtraBold';
import { Ubuntu_300Light } from '@expo-google-fonts/ubuntu/300Light';
import { Ubuntu_400Regular } from '@expo-google-fonts/ubuntu/400Regular';
import { Ubuntu_500Medium } from '@expo-google-fonts/ubuntu/500Medium';
import { Ubuntu_700Bold } from '@expo-google-fonts/ubuntu/700Bold';
import { loadAsync } from 'expo-font';
import { noop } from '../values';
import { openSans, ubuntu } from './fonts';

/** The faces of nearly every text. */
const EVERYDAY = {
  [ubuntu.regular]: Ubuntu_400Regular,
  [ubuntu.medium]: Ubuntu_500Medium,
  [ubuntu.bold]: Ubuntu_700Bold,
  [openSans.regular]: OpenSans_400Regular,
  [openSans.semiBold]: OpenSans_600SemiBold,
  [openSans.bold]: OpenSans_700Bold,
};

/**
 * A text in one of these faces may appear before its font is ready, so a face needed on the first
 * screen belongs in the group above.
 */
const RARE = {
  [ubuntu.light]: Ubuntu_300Light,
  [openSans.light]: OpenSans_300Light,
  [openSans.medium]: OpenSans_500Medium,
  [openSans.extraBold]: OpenSans_800ExtraBold,
  [openSans.italic]: OpenSans_400Regular_Italic,
};

/** To be awaited before the first text shows. The rare faces follow by themselves. */
export async function loadFonts(): Promise<void> {
  // Catching here also lets the rare faces start when this group fails.
  await loadAsync(EVERYDAY).catch(noop);
  // Not awaited, so the catch is what prevents an unhandled rejection.
  loadAsync(RARE).catch(noop);
}

/** All have come with the app. */
export const loadNextFonts = async () => undefined;
