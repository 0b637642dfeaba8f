/*
 * Builds the thunks that the edit screens dispatch on saving. Each passes a mutation to
 * `stageEdit`, along with a function that picks that mutation's result out of the response. Those
 * for nationalities and green card status also reset the W8Ben checkbox in the investment signup.
 */
import type { OccupationInput } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import {
  UpdateCustomerNationalitiesDocument,
  UpdateCustomerNicknameDocument,
  UpdateCustomerOccupationDocument,
} from '#/domain/customer/profile/edits.generated';
import { setCheckboxW8Ben } from '#/domain/investments/signupState';
import { stageEdit } from '../staging/stageEdit';
import { UpdateCustomerGreenCardStatusDocument } from '../staging/staging.generated';

export const updateCustomerNickname = (nickname: string) =>
  stageEdit(
    { mutation: UpdateCustomerNicknameDocument, variables: { input: { nickname: nickname.trim() } } },
    (data) => data.updateCustomerNickname,
  );

/**
 * `reviewedVersion` is the version of the profile that the customer saw while editing, so pass the
 * one from the read that filled the form.
 */
export const updateCustomerOccupation = (input: OccupationInput, reviewedVersion: string) =>
  stageEdit(
    { mutation: UpdateCustomerOccupationDocument, variables: { input, reviewedVersion } },
    (data) => data.updateCustomerOccupation,
  );

export const updateCustomerNationalities =
  (nationalities: string[], reviewedVersion: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const request = {
      mutation: UpdateCustomerNationalitiesDocument,
      variables: { input: { nationalities }, reviewedVersion },
    };
    // Awaited, so if staging rejects, the checkbox keeps its value and the error reaches the
    // caller.
    await dispatch(stageEdit(request, (data) => data.updateCustomerNationalities));
    dispatch(setCheckboxW8Ben(false));
  };

export const updateCustomerGreenCardStatus =
  (usCitizenOrGreenCardHolder: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const request = {
      mutation: UpdateCustomerGreenCardStatusDocument,
      variables: { input: { usCitizenOrGreenCardHolder } },
    };
    // Same order as for the nationalities: the checkbox is cleared only after the edit went
    // through `stageEdit`.
    await dispatch(stageEdit(request, (data) => data.updateCustomerGreenCardStatus));
    dispatch(setCheckboxW8Ben(false));
  };
