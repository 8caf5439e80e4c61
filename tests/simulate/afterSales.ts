import { vi } from 'vitest'
import type { AfterSaleForm } from '#/mall/afterSales/AfterSaleForm.ts'
import { cancelAfterSaleWithConfirm } from '#/mall/afterSales/cancelAfterSale.ts'
import { MallAfterSaleApplyPageState } from '#/mall/afterSales/MallAfterSaleApplyPageState.ts'
import { MallAfterSaleReturnDeliveryPageState } from '#/mall/afterSales/MallAfterSaleReturnDeliveryPageState.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { type AfterSaleRecord, afterSaleService } from '#/services/mall/AfterSaleService.ts'
import { mallOrderNotifier } from '#/store/notifiers.ts'
import { phone } from './kit/phone.ts'
import { refuse } from './kit/play.ts'
import { simulate } from './kit/simulate.ts'

vi.mock('#/bridge/pickImage.ts', () => ({ pickImageFromSource: async () => new File(['x'], 'x.png') }))

const articles = [1, 2, 3, 4].map((id) => ({ id, payPrice: id * 500, price: 900, count: 1 }))
/** By way. */
const reasons: Record<number, string[]> = { 10: ['a', 'b'], 20: ['c', 'd'] }
const [asked, agreed, sentBack, refunded, cancelled] = [10, 30, 40, 50, 61]
const buttonsFor: Record<number, string[]> = { [asked]: ['cancel'], [agreed]: ['cancel', 'delivery'] }

/** Money is asked back as the user has filled it in, and what they are told of it is what the server has. */
simulate('afterSales', async (play) => {
  const sales: { id: number; orderItemId: number; way: number; status: number }[] = []
  const done = { created: 0, sentBack: 0, cancelled: 0 }
  function change(id: number, from: number[], to: number) {
    const sale = sales.find((one) => one.id === id)
    if (!sale || !from.includes(sale.status)) return refuse('售后状态已变化')
    sale.status = to
  }
  let pictures = 0
  await play.begin({
    '/trade/order/get-detail': () => ({ id: 1, status: 20, items: articles }),
    '/trade/config/get': () => ({ afterSaleRefundReasons: reasons[10], afterSaleReturnReasons: reasons[20] }),
    '/trade/delivery/express/list': () => [5, 6].map((id) => ({ id, name: `${id}` })),
    '/infra/file/upload': () => `picture${++pictures}`,
    '/trade/after-sale/page': () => ({
      list: sales.map((sale) => ({ ...sale, buttons: buttonsFor[sale.status] })),
      total: sales.length,
    }),
    '/trade/after-sale/create'({ body: { orderItemId, way, applyReason } }) {
      play.check(reasons[way]?.includes(applyReason), 'a reason of the other way')
      if (sales.some((sale) => sale.orderItemId === orderItemId && sale.status !== cancelled))
        refuse('已申请')
      done.created = sales.push({ id: sales.length + 1, orderItemId, way, status: asked })
    },
    '/trade/after-sale/cancel'({ query }) {
      change(query.id, [asked, agreed], cancelled)
      done.cancelled++
    },
    '/trade/after-sale/delivery'({ body }) {
      change(body.id, [agreed], sentBack)
      done.sentBack++
    },
  })
  const closed = play.open('/mallAfterSaleListPage')
  const listPage = play.page
  const list = new PagedListController((page) => afterSaleService.fetchAfterSalePage(page, ''), {
    keyOf: ({ id }) => id,
  })
  mallOrderNotifier.onChange(closed, (isCertain) => void list.reloadAfter(isCertain))
  void list.refresh()

  let inSight: object | undefined
  play.onSend = ({ path, query, body }) => {
    if (!/after-sale\/(create|cancel|delivery)/.test(path)) return
    const [sent, seen] = [{ ...query, ...body }, inSight].map((one) => JSON.stringify(one))
    play.check(sent === seen, 'sends what was not in sight', [sent, seen])
  }
  const told = { created: 0, sentBack: 0 }
  const submit = (what: keyof typeof told, seen: object, run: () => Promise<boolean>) => {
    const { page } = play
    inSight = seen
    return run().then((isDone) => {
      if (!isDone) return
      told[what]++
      navigatorContext.close(page)
    })
  }

  async function apply() {
    const { id, payPrice } = play.pick(articles)
    const state = new MallAfterSaleApplyPageState({ orderId: 1, itemId: id }, play.open('/apply'))
    state.start()
    const withForm = (run: (form: AfterSaleForm) => unknown) => () =>
      state.form.value ? run(state.form.value) : false
    await play.act(20, {
      'tries again': () => state.form.status === 'failed' && state.form.retry(),
      'chooses a way': withForm((form) => form.chooseWay(play.pick(form.ways))),
      'chooses a reason': withForm((form) => {
        if (!form.way) return false
        form.reason = play.pick(form.reasons)
      }),
      'adds a picture': withForm(({ pictures }) => (pictures.all.length < 2 ? pictures.add() : false)),
      submits: withForm((form) => {
        if (form.pictures.areUploading || !form.reason) return false
        const { way, reason: applyReason, description: applyDescription } = form
        const picUrls = form.pictures.all.map(({ url }) => url)
        const seen = { orderItemId: id, way, refundPrice: payPrice, applyReason, applyDescription, picUrls }
        return submit('created', seen, () => form.submitAfterSaleApply())
      }),
    })
  }

  async function sendBack({ id }: AfterSaleRecord) {
    const state = new MallAfterSaleReturnDeliveryPageState(id)
    play.open('/sendBack')
    state.start()
    const taps = {
      'chooses a company': () => state.chooseCompany(),
      types() {
        state.number = play.pick(['11', '22'])
      },
      submits() {
        const seen = { id, logisticsId: Number(state.companyText), logisticsNo: state.number }
        return submit('sentBack', seen, () => state.submitReturnDelivery())
      },
    }
    await play.act(12, taps, { answer: () => play.pick([0, 1, undefined]) })
  }

  const withButton = (button: string) =>
    play.pick(list.items.filter(({ buttons }) => buttons.includes(button)))
  for (let visit = 0; visit < 8 && !play.problem; visit++) {
    await play.act(5, {
      'pulls down': () => void list.refreshFromTop(),
      'the shop agrees'() {
        const sale = play.pick(sales.filter(({ status }) => status === asked))
        if (!sale) return false
        sale.status = sale.way === 10 ? refunded : agreed
        void list.refreshFromTop()
      },
      cancels() {
        const sale = withButton('cancel')
        if (!sale) return false
        inSight = { id: sale.id }
        return cancelAfterSaleWithConfirm(sale.id)
      },
    })
    if (navigatorContext.top !== listPage) continue
    const sale = withButton('delivery')
    await (sale ? sendBack(sale) : apply())
    await play.pass(20_000)
    navigatorContext.close(play.page)
    play.page = listPage
  }
  await play.settle()
  const cancellations = phone.toasts.filter((text) => text === '已取消申请').length
  play.check(cancellations <= done.cancelled, 'told of a cancellation that is none')
  play.check(told.created <= done.created && told.sentBack <= done.sentBack, 'told of a success that is none')
  if (list.failure) void list.retry()
  await play.pass(5000)
  const [shown, kept] = [list.items, sales].map((all) =>
    all.map(({ id, status }) => `${id}: ${status}`).join(),
  )
  play.check(shown === kept, 'shows other returns than the server has', [shown, kept])
})
