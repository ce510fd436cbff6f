/*
 * Supplies the content for the list of general meetings, including the dialog shown for foreign
 * securities. Two enums, meeting type and voting status, are turned into display texts through
 * labelMapping. The four exports share one object.
 */
import { SRD2MeetingType, SRD2VotingStatus } from '~/api/types/enums';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { labelMapping } from '~/mocks/sceneRenderings/kit/labelMapping';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The statuses DV and NA map to a single space rather than an empty string. A space is truthy in
 * JavaScript, so a fallback such as label || code would keep the blank text instead of showing the
 * code. Keep the space when editing these rows.
 */
export const InvestmentGeneralMeetingsMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_GENERAL_MEETINGS,
  type: SceneType.INVESTMENT_GENERAL_MEETINGS,
  contextModel: {
    sceneTitle: 'Dine generalforsamlinger',
    noGeneralMeetingsLabel: 'Der er ingen kommende generalforsamlinger',
    foreignSecurityAlertTitle: 'Udenlandsk værdipapir',
    foreignSecurityAlertMessage:
      'For udenlandske værdipapirer føres du videre til systemet Broadridge. Der opkræves et gebyr, når du stemmer gennem Broadridge.',
    foreignSecurityAlertCancelButton: 'Annuller',
    foreignSecurityAlertAcceptButton: 'Accepter og åbn',
    infoText: '',
    meetingTypes: labelMapping(
      [SRD2MeetingType.BMET, 'Møde for obligationsejere'],
      [SRD2MeetingType.CMET, 'Retsmøde'],
      [SRD2MeetingType.GMET, 'Ordinær generalforsamling'],
      [SRD2MeetingType.MIXD, 'Blandet generalforsamling'],
      [SRD2MeetingType.SPCL, 'Specielt møde'],
      [SRD2MeetingType.XMET, 'Extraordinær generalforsamling'],
    ),
    votingStatusTypes: labelMapping(
      [SRD2VotingStatus.DV, ' '],
      [SRD2VotingStatus.NA, ' '],
      [SRD2VotingStatus.VC, 'Stemmer registreret'],
      [SRD2VotingStatus.VT, 'Stemt'],
      [SRD2VotingStatus.VW, 'Læst'],
    ),
  },
  ...unusedSections,
};
/**
 * Also shares the mapped meeting and voting texts, since the whole object is reused.
 */
export const InvestmentGeneralMeetingsMockFO = InvestmentGeneralMeetingsMockDK;
export const InvestmentGeneralMeetingsMockNO = InvestmentGeneralMeetingsMockDK;
export const InvestmentGeneralMeetingsMockSE = InvestmentGeneralMeetingsMockDK;
