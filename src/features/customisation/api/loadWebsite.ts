import { showAlert, ShowFlashMessage } from '@/services/feedback';
import { problemOf, type RequestAnswer } from '@/services/rest';
import { isRefusal } from '@/utils/answer';
import { resolveThemeColorsFromApi } from '../logic/colours';
import { readWebsite, type Website } from '../logic/website';
import type { ThemeColor, ThemeColorAnswer } from '../types';
import { fetchLayout, fetchThemeColors } from './requests';

const sorry = (desc: string) => showAlert({ title: 'An error occurred', desc });

function isUsable<Answer>(answer: RequestAnswer<Answer>): answer is Answer {
  // Nothing was asked for: the session had ended, of which the merchant reads elsewhere.
  if (answer === false) return false;
  const isRefused = answer === undefined || isRefusal(answer);
  if (isRefused) sorry('Could not connect to server');
  return !isRefused;
}

/** Fetches the colours that a website can take and what it looks like now. Says why there is nothing to edit. */
export async function loadWebsite(isNew: boolean, signal: AbortSignal): Promise<{ colours: ThemeColor[]; website: Website } | undefined> {
  try {
    const colours = await fetchThemeColors(signal);
    if (!isUsable(colours)) return undefined;
    return await loadLayout(colours.colors, isNew, signal);
  } catch (failure) {
    if (!['told', 'aborted'].includes(problemOf(failure).kind)) sorry('Please try again');
    return undefined;
  }
}

async function loadLayout(answers: ThemeColorAnswer[] | undefined, isNew: boolean, signal: AbortSignal) {
  try {
    const answer = await fetchLayout(signal);
    if (!isUsable(answer)) return undefined;
    // Without them the website's own colour is not known, and the next save would repaint it.
    if (!Array.isArray(answers)) throw new Error('The answer holds no colours');
    const colours = resolveThemeColorsFromApi(answers);
    return { colours, website: readWebsite(answer.layout, colours, isNew) };
  } catch (failure) {
    const { kind } = problemOf(failure);
    if (kind === 'told') ShowFlashMessage({ message: 'Something went wrong', type: 'danger' });
    else if (kind !== 'aborted') {
      showAlert({
        title: "Oops, a 'Zav' on the road",
        desc: 'An internal error occurred while trying to perform this action. Please try again after some time, and contact support if the issue persists',
      });
    }
    return undefined;
  }
}

/** The same for a save, which says by itself that it could not be loaded. */
export async function reloadWebsite(colours: ThemeColor[], isNew: boolean): Promise<Website> {
  const answer = await fetchLayout();
  if (!answer || isRefusal(answer)) throw new Error('The website could not be loaded');
  return readWebsite(answer.layout, colours, isNew);
}
