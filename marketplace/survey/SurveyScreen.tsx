/*
 * Runs a survey in a web applet, from the consent check to its completion. The consent hook
 * decides whether the page is hidden, shown or removed, while the page reports back through its
 * URL, its load events and its messages. Once the survey is completed, later events of the page
 * have no effect on completion or photo permissions.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { PageLoading } from '@/common/web-page';
import { Analytics, Events } from '@/core/analytics';
import { APIConfig } from '@/core/config';
import { onBackButton } from '@/platform/device/backButton';
import { PENDING_ZQ_ACTION, WebAppletView } from '../applets/WebAppletView';
import type { SurveyParams } from '../routes';
import { allowPhotos } from './allowPhotos';
import { fetchQuestions } from './photoQuestions';
import { useSurveyConsent } from './useSurveyConsent';

const events = Events.tiles.today;
const recordOpening = () => void Analytics.track(events.surveyOpened);

export default function SurveyScreen({ navigation, route }: ScreenProps<SurveyParams>) {
  const { account = '', projectId = '', questionnaire = '', surveyName = '' } = route.params ?? {};
  const { onDidCompleteSurvey, disableDismiss } = route.params ?? {};
  // A ref, because a repeated URL event can arrive before the next render and must already see the
  // new value.
  const isCompleted = useRef(false);
  const close = () => closeScreen(navigation, route);
  const mayAnswer = useSurveyConsent(projectId, account, close);
  // Returning true marks the press as handled, so the back button does nothing while dismissing is
  // disabled. An absent param doesn't block it.
  useFocusEffect(useCallback(() => onBackButton(() => disableDismiss === true), [disableDismiss]));

  function followPage({ url }: { url: string }) {
    // The WebView reports a single URL change several times.
    if (isCompleted.current || !url.includes(PENDING_ZQ_ACTION)) return;
    // Set before the callbacks run, so an event that arrives during them is ignored too.
    isCompleted.current = true;
    void Analytics.track(events.surveyCompleted);
    onDidCompleteSurvey?.();
    close();
  }

  function finishLoading() {
    // The last page still loads while the screen slides away.
    if (isCompleted.current) return;
    // The questions are passed as a function, so they are requested only if the permissions are
    // still missing.
    void allowPhotos(() => fetchQuestions({ account, projectId, questionnaire }));
  }

  function listenToPage(message: string) {
    // The route param also drives the header's options, so one message switches the dismiss
    // button, the swipe gesture and the back button together.
    if (message === 'disable-closing-survey') navigation.setParams({ disableDismiss: true });
    if (message === 'enable-closing-survey') navigation.setParams({ disableDismiss: false });
  }

  return (
    <>
      {/* The page loads during the consent check. It is hidden, because an overlay wouldn't block keyboard input. After a
          refusal it would ask the server for the survey while the screen still slides away. */}
      {mayAnswer !== false && (
        <View style={mayAnswer ? styles.page : styles.hidden}>
          <WebAppletView
            appUrl={APIConfig.ovraApplets.surveysUrl}
            title={surveyName}
            searchParams={{ accountId: account, projectId, responseId: questionnaire }}
            onAuth={recordOpening}
            onMessage={listenToPage}
            onNavigationStateChange={followPage}
            onLoadEnd={finishLoading}
          />
        </View>
      )}
      {!mayAnswer && <PageLoading testID="checking-survey-consent" />}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, hidden: { display: 'none' } });
