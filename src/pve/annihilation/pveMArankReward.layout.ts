/*
 * Lays out the first clear rewards as a titled popup filled by a single list, whose cells are
 * claim rows.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import claimRow from '../../home/items/claimRow.layout';
import { pveMArankReward } from './pveMArankReward';

export default screen(pveMArankReward, [
  popup('4_MA5', { width: 948, height: 600 }, [
    list('_claims', { left: 0, right: 0, top: 0, bottom: 0, cell: claimRow }),
  ]),
]);
